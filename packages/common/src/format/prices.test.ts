import { type Country, setCurrentCountry } from '../country';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import {
  formatPrice,
  formatPriceBeforeAndAfterTax,
  formatPricePerHour,
  formatPricePerMonth,
  formatPriceWithDuration,
} from './prices';

const setCountryAndLanguage = (country: Country, locale: string) => {
  setCurrentCountry(country);
  setI18nConfig({ translations: mobile, locale });
};

/** French uses non-breaking spaces; which ones depends on the JavaScript engine. */
const withPlainSpaces = (text: string) => text.replace(/\s/g, ' ');

afterAll(() => setCurrentCountry('FR'));

it.each<[Country, string, number, number | undefined, string]>([
  ['GB', 'en', 950, undefined, '£9.50'],
  ['GB', 'en', 900, undefined, '£9.00'],
  ['GB', 'en', 900, 0, '£9'],
  ['GB', 'en', 1250, 0, '£13'],
  ['GB', 'en', -1250, 0, '-£13'],
  ['GB', 'fr', 123_456, undefined, '1 234,56 £GB'],
  ['FR', 'fr', 950, undefined, '9,50 €'],
  ['FR', 'en', 950, undefined, '€9.50'],
])('in %s and the language "%s", formats %s cents with the precision %s as %s', (...example) => {
  const [country, locale, cents, precision, expected] = example;
  setCountryAndLanguage(country, locale);
  expect(withPlainSpaces(formatPrice(cents, { precision }))).toBe(expected);
});

it('formats prices with their unit, duration or tax credit', () => {
  setCountryAndLanguage('FR', 'fr');
  expect(withPlainSpaces(formatPricePerHour(500, { precision: 0 }))).toBe('5 €/h');
  expect(withPlainSpaces(formatPricePerMonth(990))).toBe('9,90 €/mois');
  expect(withPlainSpaces(formatPriceWithDuration(5900, 65))).toBe('59,00 € / prestation de 1h05');
  expect(withPlainSpaces(formatPriceWithDuration(5900, 0))).toBe('59,00 €');
  expect(withPlainSpaces(formatPriceBeforeAndAfterTax({ totalPrice: 5000, totalPriceAfterTax: 2500 }))).toBe(
    "25,00 € (50,00 € avant crédit d'impôt)",
  );
});

it('shows a single price without a tax credit', () => {
  setCountryAndLanguage('GB', 'en');
  expect(formatPriceBeforeAndAfterTax({ totalPrice: 5400, totalPriceAfterTax: 5400 })).toBe('£54.00');
});

it.each([undefined, null, Number.NaN, Number.POSITIVE_INFINITY])(
  'returns an empty string for the amount %s',
  (cents) => {
    expect(formatPrice(cents)).toBe('');
    expect(formatPricePerHour(cents)).toBe('');
    expect(formatPriceBeforeAndAfterTax({ totalPrice: 5000, totalPriceAfterTax: cents })).toBe('');
  },
);
