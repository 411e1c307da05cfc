/*
 * Looks up requests and orders, in the whole state or among the customer's own. `findPotential`
 * and `findOrder` search the bookings of all customers, while the other exported functions go
 * through `ownedBy`, which needs an account. The lookups by path give the same error for another
 * customer's booking as for one that doesn't exist.
 */
import { requireAccount } from '../handlers/requireAccount.ts';
import { type Call, notFound } from '../http/response.ts';
import { text } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import type { Order, Potential } from './records.ts';

type Bookings = Pick<Memory, 'potentials' | 'orders'>;

const noSuchBooking = () => notFound(text('Cette réservation n’existe pas', 'There is no such booking'));

/**
 * Throws instead of returning undefined, so callers need no check of their own. A missing id
 * matches no booking and ends in the same error.
 */
const find = <Booking extends { public_id: string }>(bookings: Booking[], id: string | undefined) => {
  const booking = bookings.find(({ public_id }) => public_id === id);
  if (!booking) throw noSuchBooking();
  return booking;
};

export const findPotential = ({ potentials }: Bookings, id?: string): Potential => find(potentials, id);
export const findOrder = ({ orders }: Bookings, id?: string): Order => find(orders, id);

/** Only the customer's own bookings. */
const ownedBy = <Booking extends { customer: string }>(call: Call, bookings: Booking[]) => {
  const { user } = requireAccount(call);
  // The filter makes a new array, so sorting the result leaves the order in the state alone. The
  // bookings in it are still the shared objects.
  return bookings.filter(({ customer }) => customer === user.public_id);
};

export const ownPotentials = (call: Call) => ownedBy(call, call.state.potentials);
export const ownOrders = (call: Call) => ownedBy(call, call.state.orders);

/** The sessions that have taken place, newest first. */
export const ownPastSessions = (call: Call) =>
  ownOrders(call)
    .filter(({ stage }) => stage === 'Done')
    .sort((one, other) => (other.details.appointment ?? '').localeCompare(one.details.appointment ?? ''));

/** The booking whose id is in the path. */
export const potentialInPath = (call: Call) => find(ownPotentials(call), call.params.id);
export const orderInPath = (call: Call) => find(ownOrders(call), call.params.id);
