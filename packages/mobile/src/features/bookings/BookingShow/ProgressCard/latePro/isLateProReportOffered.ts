import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';

/** A late pro can be reported between these times, in minutes after the start. */
const OPENS_AFTER = 5;
const CLOSES_AFTER = 120;

export const isLateProReportOffered = (booking: Booking, now: DateTime) => {
  if (!isOrder(booking) || booking.stage !== 'Accepted' || !booking.appointment) return false;
  const start = localDateTime(booking.appointment);
  return now.isAfter(start.add(OPENS_AFTER, 'minute')) && now.isBefore(start.add(CLOSES_AFTER, 'minute'));
};
