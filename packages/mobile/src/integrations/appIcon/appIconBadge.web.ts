import type { setAppIconBadge as setPhoneAppIconBadge } from './appIconBadge';

/** Web pages have no app icon. */
export const setAppIconBadge: typeof setPhoneAppIconBadge = () => undefined;
