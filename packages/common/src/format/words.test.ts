import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { formatSalutation, formatStringListWithSeparator } from './words';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'fr' }));

it.each([
  [undefined, ''],
  [[], ''],
  [['Anna'], 'Anna'],
  [['Anna', 'Bob'], 'Anna et Bob'],
  [['Anna', 'Bob', 'Carl'], 'Anna, Bob et Carl'],
])('joins %j', (names, expected) => {
  expect(formatStringListWithSeparator(names)).toBe(expected);
});

it('joins with another separator', () => {
  expect(formatStringListWithSeparator(['Anna', 'Bob'], { separator: 'or' })).toBe('Anna ou Bob');
  expect(formatStringListWithSeparator(['massage', 'coiffure'], { separator: 'plus' })).toBe(
    'massage + coiffure',
  );
  setI18nConfig({ translations: mobile, locale: 'en' });
  expect(formatStringListWithSeparator(['Anna', 'Bob'], { separator: 'or' })).toBe('Anna or Bob');
});

it('formats the salutations of men and women', () => {
  expect([formatSalutation('M.'), formatSalutation('Mme')]).toEqual(['Monsieur', 'Madame']);
});
