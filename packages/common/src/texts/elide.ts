/**
 * In French names, the h is silent, as in Hélène or Hugo. In other names, such as Hassan, it counts as a consonant.
 * A y sounds like a vowel before a consonant: Yves, but not Yann.
 */
const VOWEL_SOUND = /^(?:[aeiouœ]|h(?:adr|e|ila|ipp|ono|or[at]|u[bg]|y)|y[^aeiou])/i;

/** French shortens "de" and "que" before a vowel: "d'Inès", "qu'Inès". */
export const elide = (word: string, nextWord: string) =>
  // Separates the accents from their letters.
  VOWEL_SOUND.test(nextWord.normalize('NFD')) ? word.replace('e ', "'") : word;
