import { localDateTime } from '../dates/localDateTime';
import type { Booking, OrderRecord, PotentialRecord, Serialized } from './types';

/** What every received booking goes through before it is kept. */
export function bookingMapper(booking: Serialized<OrderRecord>): OrderRecord;
export function bookingMapper(booking: Serialized<PotentialRecord>): PotentialRecord;
export function bookingMapper(booking: Serialized<Booking>): Booking;
export function bookingMapper(booking: Serialized<Booking>): Booking {
  return { ...booking, ends_at: booking.ends_at ? localDateTime(booking.ends_at) : null };
}
