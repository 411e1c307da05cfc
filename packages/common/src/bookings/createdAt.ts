import { type DateTime, localDateTime } from '../dates/localDateTime';
import { isOrder } from './bookingType';
import type { Booking } from './types';

/**
 * An order has the creation date of its potential. Falls back to `now` if the date is unknown: pass the same `now`
 * on each render, because the prices are fetched again for each new date.
 */
export const getCreatedAt = (booking: Booking | null | undefined, now: DateTime) => {
  const createdAt = booking && isOrder(booking) ? booking.potential?.created_at : booking?.created_at;
  return createdAt ? localDateTime(createdAt) : now;
};
