import { buildConfig } from '@/core/config/buildConfig';
import { isProduction } from '@/core/config/environment';

/** The cookie contains the customer's session. Staging websites also require basic authentication. */
export const getPageHeaders = (cookie: string): Record<string, string> => {
  const credentials = buildConfig.STAGING_HTTP_AUTH_CREDENTIALS;
  return {
    Cookie: cookie,
    ...(!isProduction() && { Authorization: `Basic ${btoa(credentials)}` }),
  };
};
