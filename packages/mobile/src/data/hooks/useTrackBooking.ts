import type { Booking } from '@tolvik/common/bookings/types';
import { useCallback } from 'react';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { type BookingEvent, trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';

/** Returns a function that tracks what the customer does with a booking. */
export const useTrackBooking = (booking?: Booking) => {
  const user = useAppSelector(getCurrentUser);
  return useCallback(
    (eventType: BookingEvent, additionalData?: Record<string, unknown>) => {
      if (booking) trackBookingInfosEvent({ eventType, booking, user, additionalData });
    },
    [booking, user],
  );
};
