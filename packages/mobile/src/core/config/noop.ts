export const NOOP = () => {};

/** For `BackHandler`: true means that the back button is handled, so the screen stays open. */
export const NOOPTRUE = () => true;
