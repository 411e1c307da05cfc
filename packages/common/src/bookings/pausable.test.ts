import { cleaningOrder, haircutPotential } from './booking.fixture';
import { isPausable } from './pausable';
import type { Booking } from './types';

const begun: Booking = {
  ...cleaningOrder,
  potential_public_id: 'potential_cleaning',
  potential: { created_at: '2026-06-01 12:00:00', has_delivered_orders: true },
};

it.each<[string, Booking, boolean]>([
  ['a regular cleaning that has begun', begun, true],
  ['one whose first session is still to come', { ...begun, potential: cleaningOrder.potential }, false],
  ['a single cleaning', { ...begun, weekly_recurrence: 0 }, false],
  ['a cleaning that was cancelled', { ...begun, stage: 'Cancelled' }, false],
  ['a request', { ...haircutPotential, universe: 'cleaning', weekly_recurrence: 1 }, false],
])('lets customers pause or not: %s', (_, booking, expected) => {
  expect(isPausable(booking)).toBe(expected);
});
