import type { User } from '@/data/session/user';
import { hasChanges, type ProfileEdits, toAddressEdits } from './profileEdits';

const SAVED = {
  email: 'ada@tolvik.test',
  first_name: 'Ada',
  company: null,
  address: '12 Rue de Charonne, 75011 Paris',
  street_number: '12',
  lat: 48.85,
  lng: 2.37,
} as User;

it.each<[string, boolean, ProfileEdits]>([
  ['nothing', false, {}],
  ['a name typed and put back', false, { first_name: 'Ada' }],
  ['a company typed and removed', false, { company: '' }],
  ['the same address, a little further', false, { lat: 48.8501, lng: 2.3702 }],
  ['a birthday', true, { date_of_birth: '1990-05-12' }],
  ['a house without a number', true, toAddressEdits({ address: SAVED.address })],
])('has something to save (%s): %s', (_name, isChanged, edits) => {
  expect(hasChanges(SAVED, edits)).toBe(isChanged);
});
