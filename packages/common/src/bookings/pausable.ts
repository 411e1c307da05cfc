import { isOrder } from './bookingType';
import { isRecurringCleaning } from './recurrence';
import { isPending } from './status';
import type { Booking, OrderRecord } from './types';

/** A pause applies to all sessions, so it is set on the potential that they come from. */
export type PausableOrder = OrderRecord & { potential_public_id: string };

/** A recurring cleaning can be paused once a session has taken place. */
export const isPausable = (booking: Booking): booking is PausableOrder =>
  isOrder(booking) &&
  isRecurringCleaning(booking) &&
  Boolean(booking.potential_public_id) &&
  Boolean(booking.potential?.has_delivered_orders) &&
  isPending(booking);
