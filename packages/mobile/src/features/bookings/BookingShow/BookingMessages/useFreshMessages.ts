import { useIsFocused } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect } from 'react';
import { useGetBookingMessages } from '@/data/queries/messages';
import { addOneSignalReceiveHandler } from '@/integrations/push/pushService';

type PushPayload = { type?: unknown; event?: unknown; id?: unknown };

/** The messages about a booking, fetched again whenever the customer comes to them or a pro writes. */
export const useFreshMessages = (booking: Booking) => {
  const { public_id: bookingId, type: bookingType } = booking;
  const isFocused = useIsFocused();
  const { data, error, refetch } = useGetBookingMessages({ bookingId, bookingType });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what has changed about the booking may have been told there.
  useEffect(() => {
    if (isFocused) refetch({ cancelRefetch: false });
  }, [isFocused, booking, refetch]);

  useEffect(() => {
    const { remove } = addOneSignalReceiveHandler(({ additionalData }) => {
      const { type, event, id }: PushPayload = additionalData ?? {};
      if (type === 'order' && event === 'new_message' && id === bookingId) refetch();
    });
    return remove;
  }, [bookingId, refetch]);

  return { messages: data, messagesError: error };
};
