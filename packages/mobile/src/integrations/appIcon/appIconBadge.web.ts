import type { setAppIconBadge as setPhoneAppIconBadge } from './appIconBadge';

/** A page in a browser has no icon. */
export const setAppIconBadge: typeof setPhoneAppIconBadge = () => undefined;
