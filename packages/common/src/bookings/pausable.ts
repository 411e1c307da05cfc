import { isOrder } from './bookingType';
import { isRecurringCleaning } from './recurrence';
import { isPending } from './status';
import type { Booking, OrderRecord } from './types';

/** A pause holds for all sessions, so it belongs to the request that they come from. */
export type PausableOrder = OrderRecord & { potential_public_id: string };

/** A regular cleaning can rest for a while once it has begun. */
export const isPausable = (booking: Booking): booking is PausableOrder =>
  isOrder(booking) &&
  isRecurringCleaning(booking) &&
  Boolean(booking.potential_public_id) &&
  Boolean(booking.potential?.has_delivered_orders) &&
  isPending(booking);
