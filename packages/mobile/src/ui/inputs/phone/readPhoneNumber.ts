import { getCurrentCountry } from '@tolvik/common/country';
import { cleanTypedText } from '@tolvik/common/format/text';
import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { type CountryCode, isExcludedCountry } from './phoneCountries';

export type PhoneInputChange = {
  /** The text of the field, as typed. */
  value: string;
  /** The number in international format, for the server. Undefined if the text is not a phone number. */
  formattedValue?: string;
  isValid: boolean;
};

/** A number without a calling code ("+44" or "0044") belongs to the selected country. */
export const readPhoneNumber = (value: string, countryCode: CountryCode): PhoneInputChange => {
  const number = parsePhoneNumberFromString(cleanTypedText(value), countryCode);
  return {
    value,
    formattedValue: number?.formatInternational(),
    isValid: Boolean(number?.isValid()) && !isExcludedCountry(number?.country),
  };
};

/** The country of a stored number, or the current country if the number has no calling code. */
export const getPhoneCountry = (phone?: string | null): CountryCode =>
  parsePhoneNumberFromString(phone ?? '')?.country ?? getCurrentCountry();
