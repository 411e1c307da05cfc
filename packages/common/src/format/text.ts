import { capitalize } from './capitalize';

export type TextRun = { text: string; bold: boolean };

/** Splits a text into bold and normal parts: "**" starts and ends a bold part. */
export const parseText = (text: string): TextRun[] =>
  text
    .split('**')
    .map((run, index) => ({ text: run, bold: index % 2 === 1 }))
    .filter((run) => run.text !== '');

/** For screen readers, which would read the asterisks aloud. */
export const removeBoldMarks = (text: string) => text.replaceAll('**', '');

export const isStringEmpty = (text?: string | null) => !text?.trim();

/** Zero-width characters and direction marks. Text copied from contacts or web pages may contain them. */
const INVISIBLE_MARKS = /[\u00ad\u061c\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/** For names, email addresses, phone numbers and codes. The keyboards of phones add a space after a suggested word. */
export const cleanTypedText = (text: string) => text.replace(INVISIBLE_MARKS, '').replace(/\s+/g, ' ').trim();

const ACCENTS_AND_APOSTROPHES = /[\u0300-\u036f'’]/g;
/** Splits "XMLFile" into "XML" and "File". */
const WORDS = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g;

/** "sports_coaching" gives "SportsCoaching", "À venir" gives "AVenir". */
export const toPascalCase = (text: string) =>
  (text.normalize('NFD').replace(ACCENTS_AND_APOSTROPHES, '').match(WORDS) ?? [])
    .map((word) => capitalize(word.toLowerCase()))
    .join('');
