import { getCurrentCountry } from '@tolvik/common/country';
import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { type CountryCode, getCallingCode, isExcludedCountry } from './phoneCountries';

export type PhoneInputChange = {
  /** As typed: what the field shows. */
  value: string;
  /** In international notation, to be sent; absent while the text can't be read as a number. */
  formattedValue?: string;
  isValid: boolean;
};

/** A number typed without its calling code belongs to the chosen country. */
export const readPhoneNumber = (value: string, countryCode: CountryCode): PhoneInputChange => {
  const number =
    parsePhoneNumberFromString(value) ?? parsePhoneNumberFromString(getCallingCode(countryCode) + value);
  return {
    value,
    formattedValue: number?.formatInternational(),
    isValid: Boolean(number?.isValid()) && !isExcludedCountry(number?.country),
  };
};

/** The country of a stored number; ours when the number does not tell. */
export const getPhoneCountry = (phone?: string | null): CountryCode =>
  parsePhoneNumberFromString(phone ?? '')?.country ?? getCurrentCountry();
