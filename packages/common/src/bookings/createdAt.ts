import { type DateTime, localDateTime } from '../dates/localDateTime';
import { isOrder } from './bookingType';
import type { Booking } from './types';

/**
 * An order was made when its potential was. `now` stands in for an unknown date: a screen takes it once,
 * so that the prices of that date are asked for once.
 */
export const getCreatedAt = (booking: Booking | null | undefined, now: DateTime) => {
  const createdAt = booking && isOrder(booking) ? booking.potential?.created_at : booking?.created_at;
  return createdAt ? localDateTime(createdAt) : now;
};
