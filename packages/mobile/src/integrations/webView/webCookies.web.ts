import type { webCookies as phoneCookies } from './webCookies';

/** JavaScript can't access session cookies in browsers. The browser deletes them itself. */
export const webCookies: typeof phoneCookies = { clear: async () => {} };
