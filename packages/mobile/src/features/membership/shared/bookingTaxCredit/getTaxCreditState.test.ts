import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { getTaxCreditState } from './getTaxCreditState';

const requested = { instant_tax_credit_interested: true };
const account = { tolvik_care_pairing_initialized: true };
const unpaidSession = { potential: { created_at: '2026-06-01 12:00:00', has_not_debited_orders: true } };

it.each<[string, 'on' | 'pending' | 'off', boolean, Booking]>([
  ['requested without an account', 'off', true, { ...cleaningOrder, ...requested }],
  [
    'requested with an account that is not active yet',
    'pending',
    true,
    { ...cleaningOrder, ...requested, user: account },
  ],
  [
    'requested with an active account',
    'on',
    true,
    { ...cleaningOrder, ...requested, user: { ...account, tolvik_care_pairing_done: true } },
  ],
  ['not requested', 'off', true, { ...cleaningOrder, user: account }],
  ['of a booking with an unpaid session', 'off', false, { ...cleaningOrder, ...unpaidSession }],
  [
    'of a cancelled booking',
    'pending',
    false,
    { ...haircutPotential, ...requested, user: account, stage: 'Cancelled' },
  ],
])('a tax credit %s is "%s", and can be changed: %s', (_, credit, canSwitch, booking) => {
  const state = getTaxCreditState(booking);
  expect(state).toMatchObject({
    isInterestedAndPairingDone: credit === 'on',
    isInterestedAndPairingPending: credit === 'pending',
    isITCActivated: credit !== 'off',
  });
  expect(state.isAbleToSwitchActivationForITC).toBe(canSwitch);
});
