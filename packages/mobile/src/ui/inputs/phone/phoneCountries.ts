import { SUPPORTED_PHONE_NUMBER_COUNTRIES } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import { type CountryCode, getCountries, getCountryCallingCode } from 'libphonenumber-js/min';
import { countryNames } from './countryNames';

export type { CountryCode };

/** Countries and territories with the calling code 1, then three territories without inhabitants. */
export const EXCLUDED_COUNTRIES = [
  ...['US', 'AI', 'AG', 'BS', 'BB', 'VG', 'CA', 'DO', 'PR', 'JM', 'AS', 'BM', 'KY', 'DM', 'GD', 'GU', 'MS'],
  ...['MP', 'KN', 'LC', 'VC', 'SX', 'TT', 'TC', 'VI'],
  ...['AQ', 'TF', 'UM'],
];

export type PhoneCountry = { code: CountryCode; name: string; callingCode: string };

const REGIONAL_INDICATOR_A = 0x1f1e6;
const COMBINING_ACCENTS = /[\u0300-\u036f]/g;

const preferredCodes = SUPPORTED_PHONE_NUMBER_COUNTRIES.map((code) => code.toUpperCase());

export const isExcludedCountry = (code?: string) =>
  code !== undefined && EXCLUDED_COUNTRIES.includes(code.toUpperCase());

/** For example "+33". */
const getCallingCode = (code: CountryCode) => `+${getCountryCallingCode(code)}`;

export const getCountryName = (code: CountryCode) => countryNames[code][getI18nLocale()];

export const getFlag = (code: string) =>
  String.fromCodePoint(...[...code].map((letter) => letter.charCodeAt(0) - 65 + REGIONAL_INDICATOR_A));

const normalizeForSearch = (text: string) =>
  text.normalize('NFD').replace(COMBINING_ACCENTS, '').toLowerCase();

const rank = ({ code }: PhoneCountry) => preferredCodes.indexOf(code) + 1 || Number.POSITIVE_INFINITY;

/** Sorted for the picker: first the countries we serve, then the others by name in the language of the app. */
export const listPhoneCountries = (): PhoneCountry[] =>
  getCountries()
    .filter((code) => !isExcludedCountry(code))
    .map((code) => ({ code, name: getCountryName(code), callingCode: getCallingCode(code) }))
    .sort((a, b) => (rank(a) === rank(b) ? compareNames(a, b) : rank(a) - rank(b)));

const compareNames = (a: PhoneCountry, b: PhoneCountry) =>
  normalizeForSearch(a.name) < normalizeForSearch(b.name) ? -1 : 1;

/** Matches any part of the name, or the beginning of the calling code. */
export const filterPhoneCountries = (countries: PhoneCountry[], filter: string) => {
  const query = normalizeForSearch(filter.trim());
  return countries.filter(
    ({ name, callingCode }) =>
      normalizeForSearch(name).includes(query) ||
      callingCode.startsWith(query) ||
      callingCode.startsWith(`+${query}`),
  );
};
