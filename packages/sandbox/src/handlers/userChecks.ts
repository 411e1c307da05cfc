import type { Country } from '@tolvik/common/country';
import { getText } from '../http/body.ts';
import { type Text, text } from '../http/text.ts';
import type { Memory } from '../memory.ts';

export const isEmail = (value: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value);

export const EMAIL_TAKEN = text('Cet e-mail est déjà utilisé', 'This email address is already taken');
export const EMAIL_INVALID = text('L’e-mail n’est pas valide', 'The email address is not valid');

const REQUIRED: [field: string, message: Text][] = [
  ['first_name', text('Le prénom est obligatoire', 'The first name is missing')],
  ['last_name', text('Le nom est obligatoire', 'The last name is missing')],
  ['phone', text('Le numéro de téléphone est obligatoire', 'The phone number is missing')],
  ['zip_code', text('L’adresse est obligatoire', 'The address is missing')],
];

const ZIP_CODES: Record<Country, RegExp> = { FR: /^\d{5}$/, GB: /^[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}$/ };

/** The errors in a new or edited profile. `own` is the customer's present e-mail address. */
export const getProfileErrors = (
  profile: Record<string, unknown>,
  { accounts }: Memory,
  country: Country,
  own?: string,
) => {
  const email = getText(profile, 'email');
  const errors = REQUIRED.filter(([field]) => !getText(profile, field)).map(([, message]) => message);
  if (!isEmail(email)) errors.push(EMAIL_INVALID);
  else if (email.toLowerCase() !== own?.toLowerCase() && accounts.findByEmail(email))
    errors.push(EMAIL_TAKEN);
  const zipCode = getText(profile, 'zip_code');
  if (zipCode && !ZIP_CODES[country].test(zipCode)) {
    errors.push(text('Le code postal n’est pas valide', 'The postcode is not valid'));
  }
  return errors;
};
