import { localDateTime } from '../dates/localDateTime';
import { fillLists } from '../fillLists';
import type { Booking, OrderRecord, PotentialRecord, Serialized } from './types';

/**
 * Parses the end date of a booking from the server, and replaces missing lists by empty ones. Call it on each response
 * before you store the booking.
 */
export function bookingMapper(booking: Serialized<OrderRecord>): OrderRecord;
export function bookingMapper(booking: Serialized<PotentialRecord>): PotentialRecord;
export function bookingMapper(booking: Serialized<Booking>): Booking;
export function bookingMapper(booking: Serialized<Booking>): Booking {
  return {
    ...booking,
    prestations: booking.prestations ?? [],
    ends_at: booking.ends_at ? localDateTime(booking.ends_at) : null,
    ...('pro' in booking && booking.pro && { pro: fillLists(booking.pro, 'reviews') }),
  };
}
