/*
 * Holds the data of the sign-up form and its rules as plain functions, without React state.
 * `getInitialSignupForm` makes the first form, the `with...` functions return the form that
 * follows a change, and `canSubmit`, `describeSkippedSignupFields` and `toNewUser` read it. Errors
 * sit in one list, keyed by field name, and a single entry blocks submission. The booking address
 * is passed in separately and serves as a fallback.
 */
import type { PostalAddress } from '@tolvik/common/address';
import { EMPTY_ADDRESS } from '@tolvik/common/addressDetail';
import type { Salutation } from '@tolvik/common/texts/translate';
import { validateAddress, validateEmail } from '@tolvik/common/validators/checks';
import type { PartialUser } from '@/data/store/slices/users/thirdPartyAuth';
import { describeSkippedFields } from '@/ui/inputs/describeSkippedFields';
import type { FieldError } from '@/ui/inputs/Form';
import { emailAddressValidator, firstNameValidator, lastNameValidator } from '@/ui/inputs/namedInputs';

export type TextFields = { first_name: string; last_name: string; email: string; password: string };

export type SignupForm = TextFields & {
  salutation?: Salutation;
  /** In international notation. */
  phone: string;
  address: PostalAddress;
  errors: FieldError[];
};

/**
 * Copies the address fields alone, so that the user's name or email does not end up in the
 * address.
 */
const getHomeAddress = (user: PartialUser): PostalAddress => {
  const { address, street_number, street_name, city, zip_code, lat, lng, address_details, has_pets } = user;
  return { address, street_number, street_name, city, zip_code, lat, lng, address_details, has_pets };
};

/** Prefilled with the data of a social login and with the address of the booking. */
export const getInitialSignupForm = (user: PartialUser, basketAddress: PostalAddress): SignupForm => ({
  salutation: user.salutation || undefined,
  first_name: user.first_name ?? '',
  last_name: user.last_name ?? '',
  email: user.email ?? '',
  password: '',
  phone: '',
  address: [basketAddress, getHomeAddress(user)].find(validateAddress) ?? EMPTY_ADDRESS,
  errors: [],
});

/** Whether the name or the email address is missing or invalid. */
export const hasInvalidIdentity = ({ email, first_name, last_name }: SignupForm) =>
  Boolean(emailAddressValidator(email) || firstNameValidator(first_name) || lastNameValidator(last_name));

export const findFieldError = (errors: FieldError[], name: string) =>
  errors.find((fieldError) => fieldError.name === name)?.error;

/**
 * Drops the old entry before adding the new one, so errors don't pile up under one name. Without
 * `error` it only clears.
 */
const replaceError = (errors: FieldError[], name: string, error?: string) => [
  ...errors.filter((other) => other.name !== name),
  ...(error ? [{ name, error }] : []),
];

/** Keeps the errors of the phone number and the address, which are reported separately. */
export const withTextFields = (form: SignupForm, fields: TextFields, errors: FieldError[]): SignupForm => ({
  ...form,
  ...fields,
  errors: [...errors, ...form.errors.filter(({ name }) => name === 'phone' || name === 'address')],
});

export const withPhone = (form: SignupForm, phone: string, error?: string): SignupForm => ({
  ...form,
  phone,
  errors: replaceError(form.errors, 'phone', error),
});

/**
 * A valid address clears its error. An invalid one is stored too, but leaves the errors as they
 * are.
 */
export const withAddress = (form: SignupForm, address: PostalAddress): SignupForm => ({
  ...form,
  address,
  errors: validateAddress(address) ? replaceError(form.errors, 'address') : form.errors,
});

/**
 * Without an error the same form is returned and an earlier message stays; clearing it is left to
 * `withAddress`.
 */
export const withAddressError = (form: SignupForm, error?: string): SignupForm =>
  error ? { ...form, errors: replaceError(form.errors, 'address', error) } : form;

/** The address in the form, or else the address of the booking. */
const findAddress = ({ address }: Pick<SignupForm, 'address'>, basketAddress: PostalAddress) =>
  [address, basketAddress].find(validateAddress);

export const canSubmit = (form: SignupForm, basketAddress: PostalAddress, needsPassword: boolean) => {
  const { salutation, first_name, last_name, phone, email, password, errors } = form;
  // If no password is needed, the last entry is `true` even for an empty password, so it passes
  // the check.
  const isFilled = [salutation, first_name, last_name, phone, password || !needsPassword].every(Boolean);
  return isFilled && validateEmail(email) && Boolean(findAddress(form, basketAddress)) && errors.length === 0;
};

/** Which fields to show: only those whose value is not known yet. */
export type AskedFields = { asksIdentity: boolean; asksAddress: boolean; asksPassword: boolean };

/** Ignores prefilled fields: the customer may not have reached them yet. */
export const describeSkippedSignupFields = (
  form: SignupForm,
  initialForm: SignupForm,
  { asksIdentity, asksAddress, asksPassword }: AskedFields,
) => {
  // Takes only names with text values; the address is an object and goes through `validateAddress`
  // instead. A filled field with an error counts as invalid.
  const check = (name: 'salutation' | 'phone' | keyof TextFields) => ({
    name,
    isValid: Boolean(form[name]) && !findFieldError(form.errors, name),
  });
  // The salutation and the phone number are checked whatever the flags say.
  const fields = [
    check('salutation'),
    ...(asksIdentity ? [check('first_name'), check('last_name')] : []),
    check('phone'),
    ...(asksIdentity ? [check('email')] : []),
    ...(asksAddress ? [{ name: 'address', isValid: validateAddress(form.address) } as const] : []),
    ...(asksPassword ? [check('password')] : []),
  ];
  return describeSkippedFields(
    fields.filter(({ name, isValid }) => !isValid || form[name] !== initialForm[name]),
  );
};

/**
 * Takes `errors` out, as they are not part of the account. If neither address is valid, `address`
 * becomes an empty object; `canSubmit` returns false in that case.
 */
export const toNewUser = ({ errors: _, ...form }: SignupForm, basketAddress: PostalAddress) => ({
  ...form,
  address: findAddress(form, basketAddress) ?? {},
  cguChecked: true,
});

export type NewUser = ReturnType<typeof toNewUser>;
