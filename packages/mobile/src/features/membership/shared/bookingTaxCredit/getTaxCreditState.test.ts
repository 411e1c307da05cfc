import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getTaxCreditState } from './getTaxCreditState';

const wanted = { instant_tax_credit_interested: true };
const account = { tolvik_care_pairing_initialized: true };
const unpaidSession = { potential: { created_at: '2026-06-01 12:00:00', has_not_debited_orders: true } };

it.each<[string, 'on' | 'pending' | 'off', boolean, Booking]>([
  ['wanted, but without an account yet', 'off', true, { ...cleaningOrder, ...wanted }],
  ['wanted, with a new account', 'pending', true, { ...cleaningOrder, ...wanted, user: account }],
  [
    'wanted, with an account that works',
    'on',
    true,
    { ...cleaningOrder, ...wanted, user: { ...account, tolvik_care_pairing_done: true } },
  ],
  ['not wanted', 'off', true, { ...cleaningOrder, user: account }],
  ['while a session is still to be paid', 'off', false, { ...cleaningOrder, ...unpaidSession }],
  ['after the end', 'pending', false, { ...haircutPotential, ...wanted, user: account, stage: 'Cancelled' }],
])('%s: the credit is "%s", and may be switched: %s', (_, credit, canSwitch, booking) => {
  const state = getTaxCreditState(booking);
  expect(state).toMatchObject({
    isInterestedAndPairingDone: credit === 'on',
    isInterestedAndPairingPending: credit === 'pending',
    isITCActivated: credit !== 'off',
  });
  expect(state.isAbleToSwitchActivationForITC).toBe(canSwitch);
});
