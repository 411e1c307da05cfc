/** French has a space before these marks, at which a line must not end. */
export const keepMarksInLine = (text: string) => text.replace(/ (?=[?!:;])/g, '\u00a0');
