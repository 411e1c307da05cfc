import { isRecurring } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isCareReference } from '@tolvik/common/catalogue/universes';

/** The category of a booking in the attribution service. */
export const getContentType = (booking: Booking) => {
  if (!isCareReference(booking.universe)) return booking.universe;
  return `${booking.universe}_${isRecurring(booking) ? 'recurrent' : 'spot'}`;
};
