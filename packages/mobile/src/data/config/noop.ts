export const NOOP = () => {};

/** A back handler that keeps the customer on the screen. */
export const NOOPTRUE = () => true;
