import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';

/** Whether the club has lowered the price that the customer pays. `saving` is in cents. */
export const hasSavedAsMember = (booking: Booking, saving: number) =>
  Boolean(booking.has_membership) && saving > 0 && !isCancelled(booking);
