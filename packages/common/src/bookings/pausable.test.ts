import { cleaningOrder, haircutPotential } from './booking.fixture';
import { isPausable } from './pausable';
import type { Booking } from './types';

const begun: Booking = {
  ...cleaningOrder,
  potential_public_id: 'potential_cleaning',
  potential: { created_at: '2026-06-01 12:00:00', has_delivered_orders: true },
};

it.each<[string, boolean, Booking]>([
  ['a regular cleaning that has begun', true, begun],
  ['a regular cleaning before its first session', false, { ...begun, potential: cleaningOrder.potential }],
  ['a single cleaning', false, { ...begun, weekly_recurrence: 0 }],
  ['a cancelled cleaning', false, { ...begun, stage: 'Cancelled' }],
  ['a request without a pro', false, { ...haircutPotential, universe: 'cleaning', weekly_recurrence: 1 }],
])('lets customers pause %s: %s', (_, expected, booking) => {
  expect(isPausable(booking)).toBe(expected);
});
