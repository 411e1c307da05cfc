import { useIsFocused } from '@react-navigation/native';
import type { InvalidateOptions } from '@tanstack/react-query';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent } from 'react';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { useMessagePushListener } from '../useMessagePushListener';

/** Refetches the booking when the customer returns to its tab: the pro may have changed it meanwhile. */
export const useRefetchBooking = (booking?: Booking) => {
  const isFocused = useIsFocused();

  const refetch = (options?: InvalidateOptions) => {
    if (!booking) return;
    const queryKey = createBookingQueryKey(booking.public_id, booking.type);
    queryClient.invalidateQueries({ queryKey }, options);
  };

  const refetchOnFocus = useEffectEvent(() => refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isFocused) refetchOnFocus();
  }, [isFocused]);

  // When the pro refuses a change, the server only sends the push of a new message.
  useMessagePushListener(booking?.public_id, () => {
    if (booking && isOrder(booking) && booking.pending_change_request) refetch();
  });
};
