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
 * For a change that the customer has made: removes the old booking and the lists of bookings from the cache, because they
 * would offer the same change again. Those on screen show a loader until they are fetched again.
 */
export const clearCachedBooking = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.resetQueries({ queryKey: BOOKING_PREVIEWS_QUERY_KEY });
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  queryClient.resetQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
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
