import { extractWantedProChoicesFromBooking } from '@tolvik/common/basket/extractFromBooking';
import { isPotential } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';

/** The pros that the customer asked for. Empty for an order, because a pro has already accepted. */
export const getRequestedPros = (booking: Booking) =>
  isPotential(booking) ? extractWantedProChoicesFromBooking(booking) : [];
