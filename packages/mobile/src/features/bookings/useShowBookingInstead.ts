/*
 * Waits for a booking and for focus, and then navigates to the booking once for that ID and type.
 */
import { useIsFocused } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect } from 'react';
import { useMainStackNavigation } from '@/navigation/hooks';
import { canGoBackTo } from '@/navigation/mainStack';

/** Replaces the current screen with the booking itself, as soon as one is given. */
export const useShowBookingInstead = (booking?: Booking) => {
  const navigation = useMainStackNavigation();
  const isFocused = useIsFocused();
  // The effect depends on these two strings, not on the object, so refetched data of the same
  // booking doesn't navigate again.
  const { public_id: bookingId, type: bookingType = 'order' } = booking ?? {};
  useEffect(() => {
    if (!bookingId || !isFocused) return;
    const params = { screen: 'BookingInfos', bookingId, bookingType } as const;
    // Going back to an existing booking screen avoids a second one in the stack.
    if (canGoBackTo('BookingShow')) navigation.popTo('BookingShow', params);
    else navigation.replace('BookingShow', params);
  }, [bookingId, bookingType, isFocused, navigation]);
};
