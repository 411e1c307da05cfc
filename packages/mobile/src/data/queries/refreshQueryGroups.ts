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

export type QueryGroup = keyof typeof LISTS | 'booking' | 'openRequests';

/** What we knew of the booking is wrong by now: nobody may see it again. */
export const resetBookingQueries = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  return queryClient.resetQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
};

/** A pro has accepted one of them, but nobody says which: each asks whether it has become an order. */
const refreshOpenRequests = () =>
  refreshQueries(queryClient, { predicate: ({ queryKey }) => isBookingNextOrderIdQueryKey(queryKey) });

/** What we knew may be out of date: it stays on screen until the new answer is there. */
export const refreshBooking = ({ bookingId, bookingType }: BookingParams) => {
  queryClient.invalidateQueries({ queryKey: createBookingQueryKey(bookingId, bookingType) });
  queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(bookingId) });
  queryClient.invalidateQueries({ queryKey: BOOKING_PREVIEWS_QUERY_KEY });
};

/** Lists stay on screen until the new ones are there. */
export const refreshQueryGroups = (groups: QueryGroup[], booking?: BookingParams) => {
  for (const group of groups) {
    if (group === 'openRequests') refreshOpenRequests();
    else if (group !== 'booking') refreshQueries(queryClient, { queryKey: LISTS[group] });
    else if (booking) resetBookingQueries(booking);
  }
};
