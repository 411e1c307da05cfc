/** By then the answer is lost, and only the booking itself can tell whether it has changed. */
export const CHANGE_TIMEOUT_MS = 30_000;
