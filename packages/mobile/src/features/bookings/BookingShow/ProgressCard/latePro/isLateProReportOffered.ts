import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';

/** Minutes after the start: before, the pro may be at the door; later, nobody waits any more. */
const OPENS_AFTER = 5;
const CLOSES_AFTER = 120;

export const isLateProReportOffered = (booking: Booking, now: DateTime) => {
  if (!isOrder(booking) || booking.stage !== 'Accepted' || !booking.appointment) return false;
  const start = localDateTime(booking.appointment);
  return now.isAfter(start.add(OPENS_AFTER, 'minute')) && now.isBefore(start.add(CLOSES_AFTER, 'minute'));
};
