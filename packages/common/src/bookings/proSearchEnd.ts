import { formatDayAndTime } from './appointmentTexts';
import { isPotential } from './bookingType';
import type { Booking } from './types';

/** By when the customer knows whether a pro comes. Empty once one has accepted. */
export const formatProSearchEnd = (booking: Booking) =>
  isPotential(booking) ? formatDayAndTime(booking.no_pro_time) : '';
