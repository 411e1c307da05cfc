import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent } from 'react';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';

/** A booking that the customer comes back to may have changed: a pro may have answered in the conversation. */
export const useFreshBooking = (booking?: Booking) => {
  const isFocused = useIsFocused();
  const queryClient = useQueryClient();

  const refresh = useEffectEvent(() => {
    if (!booking) return;
    const queryKey = createBookingQueryKey(booking.public_id, booking.type);
    queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
};
