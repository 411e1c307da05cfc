/*
 * Checks the functions behind the sign-up form: when it can be submitted, which skipped fields are
 * named, and how addresses and errors carry over. Forms are built by spreading a few changes over
 * `complete` or over an initial form, so that a result can be traced to the changed values.
 */
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import {
  canSubmit,
  describeSkippedSignupFields,
  getInitialSignupForm,
  type SignupForm,
  toNewUser,
  withPhone,
  withTextFields,
} from './signupForm';

// The expected labels, such as "À compléter", are French, so the locale must be set before the
// cases run.
setI18nConfig({ translations: mobile, locale: 'fr' });

const home = {
  address: '10 Rue Oberkampf, 75011 Paris, France',
  street_name: 'Rue Oberkampf',
  city: 'Paris',
  zip_code: '75011',
  lat: 48.86,
  lng: 2.37,
};
/**
 * Shares the coordinates of `home` but not its address text, so a test can tell which of the two
 * was chosen.
 */
const elsewhere = { ...home, address: '4 Rue de Rivoli, 75001 Paris, France', zip_code: '75001' };
const complete: SignupForm = {
  salutation: 'Mme',
  first_name: 'Nora',
  last_name: 'Hughes',
  email: 'nora@example.test',
  password: 'long-enough',
  phone: '+33 6 12 34 56 78',
  address: home,
  errors: [],
};

it.each<[string, boolean, Partial<SignupForm>]>([
  ['a complete form', true, {}],
  ['a form without a salutation', false, { salutation: undefined }],
  ['a form without a phone number', false, { phone: '' }],
  ['a form with an incomplete email address', false, { email: 'nora@' }],
  ['a form without an address', false, { address: {} }],
  ['a form without a password', false, { password: '' }],
  ['a form with an error under a field', false, { errors: [{ name: 'last_name', error: 'Too short' }] }],
])('%s can be submitted: %s', (_, expected, fields) => {
  // The booking address is empty here, so the case without an address has no fallback.
  expect(canSubmit({ ...complete, ...fields }, {}, true)).toBe(expected);
});

const ASKS_ALL = { asksIdentity: true, asksAddress: true, asksPassword: true };
const ASKS_CONTACT = { asksIdentity: false, asksAddress: false, asksPassword: false };
const EMPTY = getInitialSignupForm({}, {});
const SOCIAL = getInitialSignupForm({ email: 'leo@example.test' }, {});

// The fifth value is the initial form, `EMPTY` if left out. In the second case the email is valid
// and equal to the one in `SOCIAL`, so it does not count as reached, and the empty names above it
// are not reported. In the last case the first name and the address have changed but are not asked
// for, so they don't count either.
it.each<[string, string, SignupForm, typeof ASKS_ALL, SignupForm?]>([
  ['nothing, before the customer types', '', EMPTY, ASKS_ALL],
  ['nothing above a prefilled field', '', { ...SOCIAL, salutation: 'M.' }, ASKS_ALL, SOCIAL],
  ['nothing below the last field', '', { ...EMPTY, salutation: 'M.', first_name: 'Léo' }, ASKS_ALL],
  [
    'a skipped and an invalid field',
    'À compléter : Madame ou Monsieur, Email',
    { ...complete, salutation: undefined, errors: [{ name: 'email', error: 'Invalid' }] },
    ASKS_ALL,
  ],
  ['no field that is not shown', '', { ...EMPTY, first_name: 'Léo', address: home }, ASKS_CONTACT],
])('names %s', (_, expected, form, askedFields, initialForm = EMPTY) => {
  expect(describeSkippedSignupFields(form, initialForm, askedFields)).toBe(expected);
});

it('needs no password after a social login', () => {
  expect(canSubmit({ ...complete, password: '' }, {}, false)).toBe(true);
});

it('uses the address of the booking if the form has none', () => {
  const form = { ...complete, address: {} };
  expect(canSubmit(form, elsewhere, true)).toBe(true);
  // `toBe` compares identity: the address object of the booking is handed on, not a copy.
  expect(toNewUser(form, elsewhere).address).toBe(elsewhere);
});

it('prefills only an address with coordinates', () => {
  // `getHomeAddress` builds a new object, so the address texts are compared instead of the
  // objects.
  const getInitialAddress = (user: object, basketAddress: object) =>
    getInitialSignupForm(user, basketAddress).address.address;
  expect(getInitialAddress(home, elsewhere)).toBe(elsewhere.address);
  expect(getInitialAddress(home, { ...elsewhere, lat: undefined })).toBe(home.address);
  expect(getInitialAddress({}, { ...elsewhere, lat: undefined })).toBeUndefined();
});

it('keeps the error of the phone number while other fields change', () => {
  const { first_name, last_name, email, password } = complete;
  const withoutNumber = withPhone(complete, '', 'Invalid number');
  // The empty list means that the text fields have no errors; the phone error must survive it.
  const edited = withTextFields(withoutNumber, { first_name, last_name, email, password }, []);
  expect(edited.phone).toBe('');
  expect(edited.errors).toEqual([{ name: 'phone', error: 'Invalid number' }]);
  expect(withPhone(edited, '+33 6 12 34 56 78').errors).toEqual([]);
});
