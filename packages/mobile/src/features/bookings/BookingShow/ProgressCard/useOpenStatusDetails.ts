import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useMainStackNavigation } from '@/navigation/hooks';

/** Returns a callback that opens the screen about the next steps. */
export const useOpenStatusDetails = (booking: Booking) => {
  const navigation = useMainStackNavigation();
  return () => navigation.navigate('BookingStatusDetails', toBookingParams(booking));
};
