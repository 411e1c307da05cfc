/** The storage keys. Only the session token is deleted at sign-out. */
export const TOLVIK_TOKEN = 'TOLVIK-TOKEN';
export const USER_COUNTRY = 'USER-COUNTRY';
export const UUID = 'UUID';
export const APP_STARTED = 'APP-STARTED';
export const ONE_SIGNAL_NEW_USER_TRIGGERED = 'ONE_SIGNAL_NEW_USER_TRIGGERED';
export const NPS_LAST_UPDATE = 'NPS_LAST_UPDATE';
export const RATING_REQUEST_DATA = 'RATING-REQUEST-DATA';
