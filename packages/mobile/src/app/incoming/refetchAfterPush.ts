import { refetchBookings } from '@/data/queries/bookingCache';
import {
  BOOKING_PREVIEWS_QUERY_KEY,
  NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY,
  PENDING_BOOKING_PREVIEWS_QUERY_KEY,
} from '@/data/queries/bookingPreviews';
import { MESSAGES_QUERY_KEY } from '@/data/queries/messages';
import { NOTIFICATIONS_QUERY_KEY } from '@/data/queries/notifications';
import { refetchInBackground } from '@/data/queries/queryClient';

const LISTS = {
  messages: MESSAGES_QUERY_KEY,
  previews: BOOKING_PREVIEWS_QUERY_KEY,
  pendingPreviews: PENDING_BOOKING_PREVIEWS_QUERY_KEY,
  pastPreviews: NOT_PENDING_BOOKING_PREVIEWS_QUERY_KEY,
  notifications: NOTIFICATIONS_QUERY_KEY,
};

/** What a push makes out of date. */
export type StaleData = keyof typeof LISTS | 'bookings';

export const refetchAfterPush = (staleData: StaleData[]) => {
  for (const name of staleData) {
    if (name === 'bookings') refetchBookings();
    else refetchInBackground({ queryKey: LISTS[name] });
  }
};
