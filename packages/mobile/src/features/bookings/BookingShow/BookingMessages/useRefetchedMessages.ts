import { useIsFocused } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect } from 'react';
import { useGetBookingMessages } from '@/data/queries/messages';
import { useMessagePushListener } from '../useMessagePushListener';

/** The messages of a booking, refetched when the customer opens the tab and when the pro writes. */
export const useRefetchedMessages = (booking: Booking) => {
  const { public_id: bookingId, type: bookingType } = booking;
  const isFocused = useIsFocused();
  const { data, error, refetch } = useGetBookingMessages({ bookingId, bookingType });
  useMessagePushListener(bookingId, refetch);

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the booking changes, the server may also have added a message.
  useEffect(() => {
    if (isFocused) refetch({ cancelRefetch: false });
  }, [isFocused, booking, refetch]);

  return { messages: data, messagesError: error };
};
