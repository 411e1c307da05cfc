import { type DateTime, localDateTime } from '../dates/localDateTime';
import { isOrder } from './bookingType';
import type { Booking } from './types';

/**
 * An order has the creation date of its potential. An unknown date gives `now`: pass the same value on each
 * render, because a new date fetches the prices of that date again.
 */
export const getCreatedAt = (booking: Booking | null | undefined, now: DateTime) => {
  const createdAt = booking && isOrder(booking) ? booking.potential?.created_at : booking?.created_at;
  return createdAt ? localDateTime(createdAt) : now;
};
