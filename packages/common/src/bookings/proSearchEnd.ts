import { formatDayAndTime } from './appointmentTexts';
import { isPotential } from './bookingType';
import type { Booking } from './types';

/** When the search for a pro ends. Empty once a pro has accepted. */
export const formatProSearchEnd = (booking: Booking) =>
  isPotential(booking) ? formatDayAndTime(booking.no_pro_time) : '';
