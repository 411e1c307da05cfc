import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking, CancellationInfo } from '@tolvik/common/bookings/types';
import { canBeCancelled, type SessionsToCancel } from './cancelConditions';

const info = (public_id: string, cancellable = true): CancellationInfo => ({
  public_id,
  cancellable,
  appointment: '2026-07-13 09:00:00',
  fees: [],
});
const { public_id: id } = cleaningOrder;
const single = { ...cleaningOrder, recurrence_orders: [] };
const onlySession = (selectedRecurrenceOrderPublicId?: string): SessionsToCancel => ({
  recurrentOrderCancelOption: 'only_this',
  selectedRecurrenceOrderPublicId,
});

it.each<[string, boolean, Booking, CancellationInfo[] | undefined, SessionsToCancel]>([
  ['a request', true, haircutPotential, undefined, {}],
  ['an order', true, single, [info(id)], {}],
  ['an order that is too late to cancel', false, single, [info(id, false)], {}],
  ['an order whose conditions are not loaded', false, single, undefined, {}],
  ['a regular cleaning before the customer chooses an option', false, cleaningOrder, [info(id)], {}],
  ['all sessions', true, cleaningOrder, [info(id)], { recurrentOrderCancelOption: 'all' }],
  [
    'all sessions if the conditions are not loaded',
    false,
    cleaningOrder,
    undefined,
    { recurrentOrderCancelOption: 'all' },
  ],
  ['one session before it is selected', false, cleaningOrder, [info(id)], onlySession()],
  ['one session', true, cleaningOrder, [info(id), info('order_last')], onlySession('order_last')],
  ['a session that no longer exists', false, cleaningOrder, [info(id)], onlySession('order_last')],
])('allows the cancellation of %s: %s', (_, isPossible, booking, cancellationData, sessions) => {
  expect(canBeCancelled({ booking, cancellationData, ...sessions })).toBe(isPossible);
});
