export const COUNTRIES = { FR: 'FR', GB: 'GB' } as const;

export type Country = keyof typeof COUNTRIES;
export type Language = 'fr' | 'en';
export type Currency = 'EUR' | 'GBP';

export const SUPPORTED_COUNTRIES: Country[] = Object.values(COUNTRIES);
export const DEFAULT_COUNTRY: Country = COUNTRIES.FR;

export const LOCALES_BY_COUNTRY: Record<Country, Language> = { FR: 'fr', GB: 'en' };
export const CURRENCIES_BY_COUNTRY: Record<Country, Currency> = { FR: 'EUR', GB: 'GBP' };
export const TIMEZONES_BY_COUNTRY: Record<Country, string> = { FR: 'Europe/Paris', GB: 'Europe/London' };

/** Shown first in the country list of phone number inputs, in this order. */
export const SUPPORTED_PHONE_NUMBER_COUNTRIES = ['gb', 'fr', 'be', 'ch'];

let currentCountry: Country | undefined;

export const isSupportedCountry = (code: unknown): code is Country =>
  SUPPORTED_COUNTRIES.some((country) => country === code);

export const getCurrentCountry = (): Country => currentCountry ?? DEFAULT_COUNTRY;

/** From now on, prices, dates and requests use this country. Unsupported country codes are ignored. */
export const setCurrentCountry = (code: string) => {
  if (isSupportedCountry(code)) currentCountry = code;
};

export const getCurrentCurrency = () => CURRENCIES_BY_COUNTRY[getCurrentCountry()];
export const getCurrentTimezone = () => TIMEZONES_BY_COUNTRY[getCurrentCountry()];
export const isCountryFR = () => getCurrentCountry() === COUNTRIES.FR;
export const isCountryGB = () => getCurrentCountry() === COUNTRIES.GB;
