import type { BookingType } from '@tolvik/common/bookings/types';

export type BookingParams = { bookingId: string; bookingType: BookingType };

/** A reset or a refresh of a key also reaches the keys that begin with it. */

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

export const createBookingCancellationInfoQueryKey = (id: string, type: BookingType) => [
  ...createBookingQueryKey(id, type),
  'cancellation_info',
];
