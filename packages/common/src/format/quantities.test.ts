import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { formatDuration, formatOrdinal, formatPercentage, formatRating } from './quantities';

const setLanguage = (locale: 'fr' | 'en') => setI18nConfig({ translations: mobile, locale });

beforeEach(() => setLanguage('fr'));

it.each([
  [undefined, '0min'],
  [59, '59min'],
  [60, '1h'],
  [65, '1h05'],
  [600, '10h'],
])('formats %s minutes as %s', (minutes, expected) => {
  expect(formatDuration(minutes)).toBe(expected);
});

it('rounds ratings to one decimal', () => {
  expect(formatRating(4.45)).toBe('4,5');
  expect(formatRating(4, 5)).toBe('4/5');
  expect(formatRating(undefined)).toBe('0');
  expect(formatRating(Number.NaN)).toBe('0');
});

it.each([
  [1, '1ère', '1st'],
  [2, '2e', '2nd'],
  [3, '3e', '3rd'],
  [4, '4e', '4th'],
  [11, '11e', '11th'],
  [13, '13e', '13th'],
  [21, '21e', '21st'],
  [22, '22e', '22nd'],
  [112, '112e', '112th'],
])('formats the rank %s in French and English', (rank, french, english) => {
  expect(formatOrdinal(rank)).toBe(french);
  setLanguage('en');
  expect(formatOrdinal(rank)).toBe(english);
});

it('formats percentages without a space', () => {
  expect(formatPercentage(25)).toBe('25%');
  expect(formatPercentage(12.5, { precision: 1 })).toBe('12,5%');
});
