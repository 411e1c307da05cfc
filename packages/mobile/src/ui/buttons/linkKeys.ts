/** Phones press by themselves whatever a keyboard has reached. */
export const linkKeys = {};
