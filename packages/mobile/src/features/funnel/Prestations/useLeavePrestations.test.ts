import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { ProAccount } from '@tolvik/common/pros/types';
import { createStore, type RootState } from '@/data/store/store';
import { getStepAfterPrestations } from './useLeavePrestations';

const PRO = { public_id: 'ana', first_name: 'Ana' } as ProAccount;

it.each<[string, string, BasketMode, boolean, ProAccount[]]>([
  ['without previous pros', 'AppointmentDay', 'creation', true, []],
  ['with a previous pro', 'PreviousPros', 'creation', true, [PRO]],
  ['who has signed out', 'AppointmentDay', 'creation', false, [PRO]],
  ['who changes a booking', 'Summary', 'modifyPrestations', true, [PRO]],
])('leads a customer %s to %s', (_, step, mode, isSignedIn, pros) => {
  const { basket, users, proAccounts, ...others } = createStore().getState();
  const state: RootState = {
    ...others,
    basket: { ...basket, mode },
    users: { ...users, isSignedIn },
    proAccounts: { ...proAccounts, previousPros: { ...proAccounts.previousPros, all: pros } },
  };
  expect(getStepAfterPrestations(state)).toBe(step);
});
