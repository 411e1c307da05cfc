import type { Booking, BookingType } from '@tolvik/common/bookings/types';

export type BookingParams = { bookingId: string; bookingType: BookingType };

/** The params that identify a booking in routes and query keys. */
export const toBookingParams = ({ public_id, type }: Pick<Booking, 'public_id' | 'type'>): BookingParams => ({
  bookingId: public_id,
  bookingType: type,
});

/** Resetting or invalidating a key also affects the keys that begin with it. */

export const BOOKINGS_QUERY_KEY = 'bookings';

export const createBookingQueryKey = (id: string, type: BookingType) => [BOOKINGS_QUERY_KEY, id, type];

export const createBookingNextOrderIdQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  'next_order_id',
];

export const createBookingPausesQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  'pauses',
];

export const COUNTER_PROPOSALS_QUERY_KEY = 'counter_proposals';

export const createCounterProposalsQueryKey = (potentialId: string) => [
  COUNTER_PROPOSALS_QUERY_KEY,
  potentialId,
];

export const createBookingCancellationInfoQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  'cancellation_info',
];
