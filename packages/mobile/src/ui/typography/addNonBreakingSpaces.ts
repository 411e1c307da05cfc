/** French has a space before these marks, at which a line must not end. */
export const addNonBreakingSpaces = (text: string) => text.replace(/ (?=[?!:;])/g, '\u00a0');
