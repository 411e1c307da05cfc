import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { nextOrderOf } from '../../sandbox/src/bookings/stages.ts';
import { setOff } from '../../sandbox/src/events/events.ts';
import type { Sandbox } from '../../sandbox/src/server.ts';
import type { BookingParams } from '../src/data/queries/bookingKeys.ts';

/**
 * The customer's latest request of a universe, or its session, once all this has happened to it:
 * `findBooking(sandbox, 'haircut', ['proAccepts', 'sessionEnds'])`.
 */
export const findBooking = (
  { state }: Sandbox,
  universe: UniverseReference,
  events: string[] = [],
  customer = 'cus_camille',
): BookingParams => {
  const potential = state.potentials.findLast(
    (request) => request.customer === customer && request.wishes.universe === universe,
  );
  if (!potential) throw new Error(`${customer} has asked for no ${universe}`);
  const find = (): BookingParams => {
    const order = nextOrderOf(state, potential);
    return order
      ? { bookingId: order.public_id, bookingType: 'order' }
      : { bookingId: potential.public_id, bookingType: 'potential' };
  };
  for (const event of events)
    if (!setOff(state.events, event, find().bookingId)) throw new Error(`There is no event ${event}`);
  return find();
};
