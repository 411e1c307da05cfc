/**
 * A French name with an h usually begins with its vowel, such as Hélène or Hugo, while most others do not, such as Hassan.
 * A y sounds like a vowel before a consonant: Yves, but not Yann.
 */
const VOWEL_SOUND = /^(?:[aeiouœ]|h(?:adr|e|ila|ipp|ono|or[at]|u[bg]|y)|y[^aeiou])/i;

/** French shortens "de" before a vowel: "d'Inès". */
export const elide = (de: string, nextWord: string) =>
  // Separates the accents from their letters.
  VOWEL_SOUND.test(nextWord.normalize('NFD')) ? de.replace('de ', "d'") : de;
