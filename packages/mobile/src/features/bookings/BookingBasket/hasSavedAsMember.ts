import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';

/** Nobody is congratulated on a saving that there was not, in cents. */
export const hasSavedAsMember = (booking: Booking, saving: number) =>
  Boolean(booking.has_membership) && saving > 0 && !isCancelled(booking);
