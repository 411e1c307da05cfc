/** Nothing shows before the launch has its answers, and Android would wait for them for ever. */
export const LAUNCH_TIMEOUT_MS = 30_000;
