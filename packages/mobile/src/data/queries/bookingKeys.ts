import type { QueryKey } from '@tanstack/react-query';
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

const NEXT_ORDER_ID = 'next_order_id';

export const createBookingNextOrderIdQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  NEXT_ORDER_ID,
];

/** Matches the `next_order_id` keys of all potentials. */
export const isBookingNextOrderIdQueryKey = (queryKey: QueryKey) =>
  queryKey[0] === BOOKINGS_QUERY_KEY && queryKey.at(-1) === NEXT_ORDER_ID;

export const createBookingPausesQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  'pauses',
];

const COUNTER_PROPOSALS_QUERY_KEY = 'counter_proposals';

export const createCounterProposalsQueryKey = (potentialId: string) => [
  COUNTER_PROPOSALS_QUERY_KEY,
  potentialId,
];

export const createBookingCancellationInfoQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  'cancellation_info',
];
