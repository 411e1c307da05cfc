import {
  BOOKINGS_QUERY_KEY,
  type BookingParams,
  COUNTER_PROPOSALS_QUERY_KEY,
  createBookingQueryKey,
  createCounterProposalsQueryKey,
} from './bookingKeys';
import { BOOKING_PREVIEWS_QUERY_KEY } from './bookingPreviews';
import { queryClient, refetchInBackground } from './queryClient';

/**
 * For a change that the customer has made: hides the old booking at once, because it would offer the same change again,
 * and shows a loader until the new one arrives. Does the same with the lists of bookings. If the change has no effect on
 * past bookings, pass `PENDING_BOOKING_PREVIEWS_QUERY_KEY`, so that the list of past ones stays visible. Resolves when the
 * booking has been fetched again.
 */
export const clearCachedBooking = (
  { bookingId, bookingType }: BookingParams,
  lists = BOOKING_PREVIEWS_QUERY_KEY,
) => {
  queryClient.resetQueries({ queryKey: lists });
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  return queryClient.resetQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
};

/**
 * For news from the server, such as a push: refetches the bookings that are on screen. Their old data stays visible
 * meanwhile, because the customer may be typing there. Refetches all of them, because a push about a new order does not
 * name the one that it replaces. Removes the other bookings from the cache, so that they do not open with old data.
 */
export const refetchBookings = () => {
  for (const name of [BOOKINGS_QUERY_KEY, COUNTER_PROPOSALS_QUERY_KEY]) {
    queryClient.resetQueries({
      queryKey: [name],
      predicate: (query) => query.getObserversCount() === 0,
    });
    refetchInBackground({ queryKey: [name] });
  }
};
