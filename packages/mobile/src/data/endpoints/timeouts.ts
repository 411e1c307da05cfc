/** The app stays on the splash screen until these responses arrive, and Android has no default time-out. */
export const LAUNCH_TIMEOUT_MS = 30_000;

/** After this time, the app fetches the booking to find out whether the server has applied the change. */
export const CHANGE_TIMEOUT_MS = 30_000;

/** The push notifications of the next session wait for these requests. */
export const PHONE_TIMEOUT_MS = 10_000;

/** The customer can't leave the screen during a payment, so the request must end at some point. */
export const PAYMENT_TIMEOUT_MS = 60_000;

/** The customer can write the next message only once this one has been sent or has failed. */
export const MESSAGE_TIMEOUT_MS = 60_000;

/** On a slow network, a photo takes minutes to upload. */
export const PHOTO_TIMEOUT_MS = 300_000;
