import type { webCookies as phoneCookies } from './webCookies';

/** Pages can't touch the cookie of a session: the browser forgets it by itself. */
export const webCookies: typeof phoneCookies = { clear: async () => {} };
