import { buildConfig } from '@/data/config/buildConfig';
import { isProduction } from '@/data/config/environment';

/** Opens the page as the signed-in customer. The web sites for tests ask for a password of their own. */
export const getPageHeaders = (cookie: string): Record<string, string> => {
  const credentials = buildConfig.STAGING_HTTP_AUTH_CREDENTIALS;
  return {
    Cookie: cookie,
    ...(!isProduction() && { Authorization: `Basic ${btoa(credentials)}` }),
  };
};
