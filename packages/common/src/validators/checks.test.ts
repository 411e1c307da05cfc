import { setCurrentCountry } from '../country';
import { validateAddress, validateEmail, validateZipCode } from './checks';

afterEach(() => setCurrentCountry('FR'));

it.each([
  ['FR', ['75011'], ['7501', '750111', '75 011', '75011\n', 'EC1A 1BB', '', undefined]],
  ['GB', ['EC1A 1BB', 'W1A0AX', 'M1 1AE'], ['ec1a 1bb', 'EC1A  1BB', 'EC1A 1BB ', '75011', '']],
])('validates the postcodes of %s', (country, accepted, refused) => {
  setCurrentCountry(country);
  expect(accepted.filter((zipCode) => !validateZipCode(zipCode))).toEqual([]);
  expect(refused.filter(validateZipCode)).toEqual([]);
});

it('accepts only complete addresses', () => {
  const complete = {
    address: '3 rue X, Paris',
    street_name: 'rue X',
    city: 'Paris',
    zip_code: '75011',
    lat: 0,
    lng: 0,
  };
  expect(validateAddress(complete)).toBe(true);
  expect(validateAddress({ ...complete, street_name: '' })).toBe(false);
  expect(validateAddress({ ...complete, lng: undefined })).toBe(false);
  expect(validateAddress({ ...complete, zip_code: 'EC1A 1BB' })).toBe(false);
  expect(validateAddress(undefined)).toBe(false);
});

it.each(['anna@example.com', 'Anna.B@Mail.Example.FR', '"anna b"@example.com', "o'neil+x@exa-mple.io"])(
  'accepts the email %s',
  (email) => expect(validateEmail(email)).toBe(true),
);

it.each([
  'anna@example.c',
  'an..na@example.com',
  'an na@example.com',
  'anna@example',
  'anna@@example.com',
  '.anna@example.com',
  'anna@example.com ',
  '""@example.com',
  '',
])('rejects the email "%s"', (email) => expect(validateEmail(email)).toBe(false));
