import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';

/** Whether to show how much the club has saved, in cents. */
export const hasSavedAsMember = (booking: Booking, saving: number) =>
  Boolean(booking.has_membership) && saving > 0 && !isCancelled(booking);
