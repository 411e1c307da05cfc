/** Nothing shows before the launch has its answers, and Android would wait for them for ever. */
export const LAUNCH_TIMEOUT_MS = 30_000;

/** By then the answer is lost, and only the booking itself can tell whether it has changed. */
export const CHANGE_TIMEOUT_MS = 30_000;

/** Nobody may leave while they pay: a payment that gets no answer has to end some time. */
export const PAYMENT_TIMEOUT_MS = 60_000;

/** The customer can write the next message only once this one has been sent or has failed. */
export const MESSAGE_TIMEOUT_MS = 60_000;

/** On a slow network, a photo takes minutes to upload. */
export const PHOTO_TIMEOUT_MS = 300_000;
