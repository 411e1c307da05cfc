import {
  type BookingParams,
  createBookingQueryKey,
  createCounterProposalsQueryKey,
  isBookingNextOrderIdQueryKey,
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

export type QueryGroup = keyof typeof LISTS | 'booking' | 'pendingPotentials';

/** The cached booking is wrong: hides it at once, and shows a loader until the new data arrives. */
export const resetBookingQueries = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  return queryClient.resetQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
};

/** A pro has accepted a potential, but the push notification does not say which: check all of them. */
const refreshPendingPotentials = () =>
  refreshQueries(queryClient, { predicate: ({ queryKey }) => isBookingNextOrderIdQueryKey(queryKey) });

/** The cached booking may be out of date: it stays visible during the refetch. */
export const refreshBooking = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.invalidateQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  queryClient.invalidateQueries({ queryKey: BOOKING_PREVIEWS_QUERY_KEY });
};

/** Refetches the groups. Lists stay visible meanwhile; the booking is replaced by a loader. */
export const refreshQueryGroups = (groups: QueryGroup[], booking?: BookingParams) => {
  for (const group of groups) {
    if (group === 'pendingPotentials') refreshPendingPotentials();
    else if (group !== 'booking') refreshQueries(queryClient, { queryKey: LISTS[group] });
    else if (booking) resetBookingQueries(booking);
  }
};
