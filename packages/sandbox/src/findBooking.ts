/*
 * Moves a booking forward for a test and returns the id to use afterwards. The events run in the
 * order given, and each one is triggered on the id that the booking has at that moment.
 */
import type { BookingType } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { nextOrderOf } from './bookings/stages.ts';
import { triggerEvent } from './events/events.ts';
import type { State } from './state.ts';

/**
 * For tests: finds the customer's latest booking of a universe, after triggering events on it:
 * `findBooking(sandbox, 'haircut', ['proAccepts', 'sessionEnds'])`
 */
export const findBooking = (
  { state }: { state: State },
  universe: UniverseReference,
  events: string[] = [],
  customer = 'cus_camille',
): { bookingId: string; bookingType: BookingType } => {
  // Latest means last in the array; no dates are compared.
  const potential = state.potentials.findLast(
    (request) => request.customer === customer && request.details.universe === universe,
  );
  if (!potential) throw new Error(`${customer} has asked for no ${universe}`);
  // Looked up again before each event and once more at the end: as soon as nextOrderOf finds an
  // order, the id switches from the request's to that order's.
  const find = () => {
    const order = nextOrderOf(state, potential);
    return order
      ? { bookingId: order.public_id, bookingType: 'order' as const }
      : { bookingId: potential.public_id, bookingType: 'potential' as const };
  };
  for (const event of events)
    if (!triggerEvent(state.events, event, find().bookingId)) throw new Error(`There is no event ${event}`);
  return find();
};
