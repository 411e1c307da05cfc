export type TextRun = { text: string; bold: boolean };

/** Texts mark their bold parts with "**" on both sides. */
export const parseText = (text: string): TextRun[] =>
  text
    .split('**')
    .map((run, index) => ({ text: run, bold: index % 2 === 1 }))
    .filter((run) => run.text !== '');

export const isStringEmpty = (text?: string | null) => !text?.trim();

const ACCENTS_AND_APOSTROPHES = /[\u0300-\u036f'’]/g;
/** A run of capitals ends before the one that begins the next word: "XMLFile" is "XML" and "File". */
const WORDS = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g;

/** "sports_coaching" gives "SportsCoaching", "À venir" gives "AVenir". */
export const toPascalCase = (text: string) =>
  (text.normalize('NFD').replace(ACCENTS_AND_APOSTROPHES, '').match(WORDS) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');
