import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getTaxCreditState } from './getTaxCreditState';

const wanted = { instant_tax_credit_interested: true };
const account = { tolvik_care_pairing_initialized: true };
const unpaidSession = { potential: { created_at: '2026-06-01 12:00:00', has_not_debited_orders: true } };

it.each<[string, Booking, 'on' | 'pending' | 'off', boolean]>([
  ['wanted, but without an account yet', { ...cleaningOrder, ...wanted }, 'off', true],
  ['wanted, with a new account', { ...cleaningOrder, ...wanted, user: account }, 'pending', true],
  [
    'wanted, with an account that works',
    { ...cleaningOrder, ...wanted, user: { ...account, tolvik_care_pairing_done: true } },
    'on',
    true,
  ],
  ['not wanted', { ...cleaningOrder, user: account }, 'off', true],
  ['while a session is still to be paid', { ...cleaningOrder, ...unpaidSession }, 'off', false],
  ['after the end', { ...haircutPotential, ...wanted, user: account, stage: 'Cancelled' }, 'pending', false],
])('%s', (_, booking, credit, canSwitch) => {
  const state = getTaxCreditState(booking);
  expect(state).toMatchObject({
    isInterestedAndPairingDone: credit === 'on',
    isInterestedAndPairingPending: credit === 'pending',
    isITCActivated: credit !== 'off',
  });
  expect(state.isAbleToSwitchActivationForITC).toBe(canSwitch);
});
