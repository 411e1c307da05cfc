/** What a customer's phone may be asked to load and to wait until the first screen. Raise a figure only with a reason. */
export const MAX_GZIPPED_KB = 900;
/** Compared with an empty app that has the same navigation libraries. */
export const MAX_START_RATIO = 1.6;
