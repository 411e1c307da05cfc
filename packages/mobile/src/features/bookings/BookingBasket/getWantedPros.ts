import { extractWantedProChoicesFromBooking } from '@tolvik/common/basket/extractFromBooking';
import { isPotential } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';

/** Once a pro has accepted, whom the customer wished for no longer matters. */
export const getWantedPros = (booking: Booking) =>
  isPotential(booking) ? extractWantedProChoicesFromBooking(booking) : [];
