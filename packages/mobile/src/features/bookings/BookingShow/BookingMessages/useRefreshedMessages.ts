import { useIsFocused } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect } from 'react';
import { useGetBookingMessages } from '@/data/queries/messages';
import { useMessagePushListener } from '../useMessagePushListener';

/** The messages about a booking, fetched again whenever the customer comes to them or a pro writes. */
export const useRefreshedMessages = (booking: Booking) => {
  const { public_id: bookingId, type: bookingType } = booking;
  const isFocused = useIsFocused();
  const { data, error, refetch } = useGetBookingMessages({ bookingId, bookingType });
  useMessagePushListener(bookingId, refetch);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what has changed about the booking may have been told there.
  useEffect(() => {
    if (isFocused) refetch({ cancelRefetch: false });
  }, [isFocused, booking, refetch]);

  return { messages: data, messagesError: error };
};
