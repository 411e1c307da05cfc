/** The settings with which the app asks the marketplace at this address for everything. */
export const getAppSettings = (url: string) => ({
  TOLVIK_BASE_URL: url,
  IP_API_URL: url,
  WOOSMAP_API_URL: url,
  PRISMIC_API_URL: `${url}/cms/api/v2`,
  // The account's name goes before the host, which an IP address does not take.
  IMAGE_CDN_URL: url.replace('127.0.0.1', 'localhost'),
});
