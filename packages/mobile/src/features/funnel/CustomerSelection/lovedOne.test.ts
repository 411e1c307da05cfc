/*
 * Checks the conversion between the form and the customer in the basket, in both directions and
 * with gaps.
 */
import { readPhoneNumber } from '@/ui/inputs/phone/readPhoneNumber';
import { type LovedOne, toBasketCustomer, toLovedOne } from './lovedOne';

/**
 * Complete and valid, so a test that replaces one field knows what caused the result.
 */
const NORA: LovedOne = {
  salutation: 'Mme',
  first_name: 'Nora',
  last_name: 'Ly',
  phone: readPhoneNumber('06 12 34 56 78', 'FR'),
  phoneCountry: 'FR',
};

it('turns a complete form into a customer with a formatted phone number, and back', () => {
  const customer = toBasketCustomer(NORA);
  expect(customer).toEqual({
    salutation: 'Mme',
    first_name: 'Nora',
    last_name: 'Ly',
    phone: '+33 6 12 34 56 78',
  });
  // The formatted number is parsed again here, so it has to survive the round trip unchanged.
  expect(toBasketCustomer(toLovedOne({ ...customer }))).toEqual(customer);
});

it.each<Partial<LovedOne>>([
  { salutation: undefined },
  { first_name: 'N' },
  { last_name: '' },
  { phone: undefined },
  { phone: readPhoneNumber('06 12', 'FR') },
])('returns undefined for an incomplete form: %j', (gap) => {
  expect(toBasketCustomer({ ...NORA, ...gap })).toBeUndefined();
});
