/*
 * Checks a sign-up form and adds the new customer to the state's accounts. The check comes first,
 * so a refused form leaves no account behind.
 */
import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts.ts';
import { addressOf } from '../address.ts';
import { getText } from '../http/body.ts';
import { type Call, HttpError } from '../http/response.ts';
import { getProfileErrors } from './userChecks.ts';

/** Creates an account from a sign-up form, or answers with all errors of the form. */
export const createAccount = (
  { state, country }: Call,
  form: Record<string, unknown>,
  password?: string,
): Account => {
  // A country other than these two falls back to that of the call. The checks and the account use
  // the same result.
  const home = form.country_code === 'GB' || form.country_code === 'FR' ? form.country_code : country;
  const errors = getProfileErrors(form, state, home);
  if (errors.length > 0) throw new HttpError(422, { errors });
  const firstName = getText(form, 'first_name');
  // The sponsorship code is the first name in plain capitals with a 5: "Zoé-Lou" gives "ZOELOU5".
  // Customers with the same first name share a code. Any salutation but "M." is stored as "Mme".
  return state.accounts.add({
    password,
    user: {
      public_id: `cus_${randomUUID()}`,
      email: getText(form, 'email'),
      salutation: form.salutation === 'M.' ? 'M.' : 'Mme',
      first_name: firstName,
      last_name: getText(form, 'last_name'),
      phone: getText(form, 'phone'),
      date_of_birth: null,
      company: null,
      country_code: home,
      ...addressOf(form),
      pro_account: null,
      membership: null,
      sponsorship: {
        code: `${firstName
          .normalize('NFD')
          .toUpperCase()
          .replace(/[^A-Z]/g, '')}5`,
      },
      last_order_review: null,
      tolvik_care_pairing_initialized: false,
    },
  });
};
