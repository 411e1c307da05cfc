import type { BasketMode } from '@tolvik/common/bookings/basketModes';
import type { ProAccount } from '@tolvik/common/pros/types';
import { createStore, type RootState } from '@/data/store/store';
import { getStepAfterPrestations } from './useLeavePrestations';

const PRO = { public_id: 'ana', first_name: 'Ana' } as ProAccount;

it.each<[string, BasketMode, boolean, ProAccount[], string]>([
  ['whom nobody has come to yet', 'creation', true, [], 'AppointmentDay'],
  ['who knows a pro', 'creation', true, [PRO], 'PreviousPros'],
  ['who signed out since', 'creation', false, [PRO], 'AppointmentDay'],
  ['who changes a booking', 'modifyPrestations', true, [PRO], 'Summary'],
])('leads on a customer %s', (_, mode, isSignedIn, pros, step) => {
  const { basket, users, proAccounts, ...others } = createStore().getState();
  const state: RootState = {
    ...others,
    basket: { ...basket, mode },
    users: { ...users, isSignedIn },
    proAccounts: { ...proAccounts, previousPros: { ...proAccounts.previousPros, all: pros } },
  };
  expect(getStepAfterPrestations(state)).toBe(step);
});
