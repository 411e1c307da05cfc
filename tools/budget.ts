// What a customer's phone may be asked to load and to wait. Raise a figure only with a reason.

/** A quarter of it moves the basket that slides up in every step. */
export const MAX_GZIPPED_KB = 1300;
/** Compared with an empty app that has the same navigation libraries. */
export const MAX_START_RATIO = 1.6;
