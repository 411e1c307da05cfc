import {
  BOOKINGS_QUERY_KEY,
  type BookingParams,
  COUNTER_PROPOSALS_QUERY_KEY,
  createBookingQueryKey,
  createCounterProposalsQueryKey,
} from '@/data/queries/bookingKeys';
import {
  BOOKING_PREVIEWS_QUERY_KEY,
  NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY,
  PENDING_BOOKING_PREVIEWS_QUERY_KEY,
} from '@/data/queries/bookingPreviews';
import { MESSAGES_QUERY_KEY } from '@/data/queries/messages';
import { NOTIFICATIONS_QUERY_KEY } from '@/data/queries/notifications';
import { queryClient } from '@/data/queries/queryClient';
import { refreshQueries } from '@/data/queries/refreshQueries';

const LISTS = {
  messages: MESSAGES_QUERY_KEY,
  previews: BOOKING_PREVIEWS_QUERY_KEY,
  pendingPreviews: PENDING_BOOKING_PREVIEWS_QUERY_KEY,
  pastPreviews: NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY,
  notifications: NOTIFICATIONS_QUERY_KEY,
};

export type QueryGroup = keyof typeof LISTS | 'bookings';

/**
 * Hides the cached booking at once, and shows a loader until the new data arrives. Only for a change that the customer
 * has made: the old booking would offer the same change again.
 */
export const resetBookingQueries = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  return queryClient.resetQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
};

/** The cached booking may be out of date: it stays visible during the refetch. */
export const refreshBooking = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.invalidateQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  queryClient.invalidateQueries({ queryKey: BOOKING_PREVIEWS_QUERY_KEY });
};

/**
 * Refetches the bookings that are on screen, and shows the old data meanwhile: the customer may be typing there. All of
 * them, because a push about a new order does not name the one that it replaces. Removes the other bookings from the
 * cache, so that they do not open with old data.
 */
export const refreshBookings = () => {
  queryClient.resetQueries({
    queryKey: [BOOKINGS_QUERY_KEY],
    predicate: (query) => query.getObserversCount() === 0,
  });
  refreshQueries(queryClient, { queryKey: [BOOKINGS_QUERY_KEY] });
  refreshQueries(queryClient, { queryKey: [COUNTER_PROPOSALS_QUERY_KEY] });
};

/** Refetches the groups. The old data stays visible meanwhile. */
export const refreshQueryGroups = (groups: QueryGroup[]) => {
  for (const group of groups) {
    if (group === 'bookings') refreshBookings();
    else refreshQueries(queryClient, { queryKey: LISTS[group] });
  }
};
