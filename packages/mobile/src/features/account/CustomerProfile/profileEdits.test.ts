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

it.each<[string, ProfileEdits, boolean]>([
  ['nothing', {}, false],
  ['a name typed and put back', { first_name: 'Ada' }, false],
  ['a company typed and removed', { company: '' }, false],
  ['the same address, a little further', { lat: 48.8501, lng: 2.3702 }, false],
  ['a birthday', { date_of_birth: '1990-05-12' }, true],
  ['a house without a number', toAddressEdits({ address: SAVED.address }), true],
])('sees whether there is something to save: %s', (_name, edits, isChanged) => {
  expect(hasChanges(SAVED, edits)).toBe(isChanged);
});
