import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';

/** Whether the booking shows the `saving` (in cents) that a member has made. */
export const hasSavedAsMember = (booking: Booking, saving: number) =>
  Boolean(booking.has_membership) && saving > 0 && !isCancelled(booking);
