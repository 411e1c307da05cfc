/** App settings for the marketplace at this URL. */
export const getAppSettings = (url: string) => ({
  TOLVIK_BASE_URL: url,
  CALENDLY_URL: url,
  NANNY_SURVEY_URL: `${url}/zs/nanny`,
  IP_API_URL: url,
  WOOSMAP_API_URL: url,
  PRISMIC_API_URL: `${url}/cms/api/v2`,
  // The app puts the account's name before the host, as a subdomain: that fails with an IP address.
  IMAGE_CDN_URL: url.replace('127.0.0.1', 'localhost'),
  // Not a real key. Without any key, the card field can crash the app on Android.
  STRIPE_PUBLISHABLE_KEY: 'pk_test_sandbox',
});
