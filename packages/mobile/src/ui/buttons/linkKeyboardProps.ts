/** Phones make links accessible to a connected keyboard themselves. */
export const linkKeyboardProps = {};
