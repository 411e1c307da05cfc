import { clearCachedBooking } from './bookingCache';
import { createBookingPausesQueryKey, createBookingQueryKey } from './bookingKeys';
import { NEXT_BOOKING_PREVIEW_QUERY_KEY, NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY } from './bookingPreviews';
import { queryClient } from './queryClient';

const QUERY_KEYS = {
  order: createBookingQueryKey('order_1', 'order'),
  pauses: createBookingPausesQueryKey('order_1', 'order'),
  otherOrder: createBookingQueryKey('order_2', 'order'),
  nextPreview: NEXT_BOOKING_PREVIEW_QUERY_KEY,
  pastPreviews: NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY,
};

afterEach(() => queryClient.clear());

it('removes a changed booking from the cache, also from the lists', () => {
  for (const key of Object.values(QUERY_KEYS)) queryClient.setQueryData(key, 'old');
  clearCachedBooking({ bookingId: 'order_1', bookingType: 'order' });
  const stillCached = Object.entries(QUERY_KEYS).filter(([, key]) => queryClient.getQueryData(key));
  expect(stillCached.map(([name]) => name)).toEqual(['otherOrder']);
});
