/** French puts a space before these punctuation marks: the mark must stay on the line of the word before it. */
export const addNonBreakingSpaces = (text: string) => text.replace(/ (?=[?!:;])/g, '\u00a0');
