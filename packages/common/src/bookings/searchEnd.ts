import { formatMoment } from './appointmentTexts';
import { isPotential } from './bookingType';
import type { Booking } from './types';

/** By when the customer knows whether a pro comes. Empty once one has accepted. */
export const formatSearchEnd = (booking: Booking) =>
  isPotential(booking) ? formatMoment(booking.no_pro_time) : '';
