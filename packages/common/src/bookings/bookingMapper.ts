import { localDateTime } from '../dates/localDateTime';
import type { Booking, OrderRecord, PotentialRecord, Received } from './types';

/** What every received booking goes through before it is kept. */
export function bookingMapper(booking: Received<OrderRecord>): OrderRecord;
export function bookingMapper(booking: Received<PotentialRecord>): PotentialRecord;
export function bookingMapper(booking: Received<Booking>): Booking;
export function bookingMapper(booking: Received<Booking>): Booking {
  return { ...booking, ends_at: booking.ends_at ? localDateTime(booking.ends_at) : null };
}
