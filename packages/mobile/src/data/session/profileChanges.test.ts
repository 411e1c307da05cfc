import { getChanges, hasChanges } from './profileChanges';
import type { User } from './user';

const SAVED = {
  email: 'ada@tolvik.test',
  first_name: 'Ada',
  last_name: 'Lovelace ',
  company: null,
  phone: '+33612345678',
  address: '12 Rue de Charonne, 75011 Paris',
  street_number: '12',
  lat: 48.85,
  lng: 2.37,
} as User;

it.each<[string, boolean, Partial<User>]>([
  ['no edit', false, {}],
  ['a name changed and changed back', false, { first_name: 'Ada' }],
  ['a saved name without the space at its end', false, { last_name: 'Lovelace' }],
  ['a phone number typed again', false, { phone: '+33 6 12 34 56 78' }],
  ['a company typed and deleted again', false, { company: '' }],
  ['the same address with slightly different coordinates', false, { lat: 48.8501, lng: 2.3702 }],
  ['a new birthday', true, { date_of_birth: '1990-05-12' }],
  ['an address without a street number', true, { street_number: '' }],
])('%s counts as a change: %s', (_name, isChanged, edits) => {
  expect(hasChanges(SAVED, edits)).toBe(isChanged);
});

it('sends a new address as a whole, with the fields that stay the same', () => {
  const address = { address: '12 Rue des Martyrs, 75009 Paris', street_number: '12', lat: 48.88, lng: 2.34 };
  expect(getChanges(SAVED, { ...address, first_name: 'Ada' })).toEqual(address);
});
