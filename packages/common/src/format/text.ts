export type TextRun = { text: string; bold: boolean };

/** Splits a text into bold and normal parts: "**" starts and ends a bold part. */
export const parseText = (text: string): TextRun[] =>
  text
    .split('**')
    .map((run, index) => ({ text: run, bold: index % 2 === 1 }))
    .filter((run) => run.text !== '');

export const isStringEmpty = (text?: string | null) => !text?.trim();

const ACCENTS_AND_APOSTROPHES = /[\u0300-\u036f'’]/g;
/** Splits "XMLFile" into "XML" and "File". */
const WORDS = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g;

/** "sports_coaching" gives "SportsCoaching", "À venir" gives "AVenir". */
export const toPascalCase = (text: string) =>
  (text.normalize('NFD').replace(ACCENTS_AND_APOSTROPHES, '').match(WORDS) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');
