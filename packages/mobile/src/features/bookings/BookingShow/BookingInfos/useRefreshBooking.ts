import { useIsFocused } from '@react-navigation/native';
import { type InvalidateOptions, useQueryClient } from '@tanstack/react-query';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent } from 'react';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { useMessagePushListener } from '../useMessagePushListener';

/** A booking that the customer comes back to may have changed: a pro may have answered in the conversation. */
export const useRefreshBooking = (booking?: Booking) => {
  const isFocused = useIsFocused();
  const queryClient = useQueryClient();

  const refresh = (options?: InvalidateOptions) => {
    if (!booking) return;
    const queryKey = createBookingQueryKey(booking.public_id, booking.type);
    queryClient.invalidateQueries({ queryKey }, options);
  };

  const refreshOnFocus = useEffectEvent(() => refresh({ cancelRefetch: false }));
  useEffect(() => {
    if (isFocused) refreshOnFocus();
  }, [isFocused]);

  // Nothing else tells that the pro has refused a change.
  useMessagePushListener(booking?.public_id, () => {
    if (booking && isOrder(booking) && booking.pending_change_request) refresh();
  });
};
