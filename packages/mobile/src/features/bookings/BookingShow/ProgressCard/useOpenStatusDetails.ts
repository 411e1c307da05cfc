import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useMainStackNavigation } from '@/navigation/hooks';

/** Leads to what happens next, at length. */
export const useOpenStatusDetails = (booking: Booking) => {
  const navigation = useMainStackNavigation();
  return () => navigation.navigate('BookingStatusDetails', toBookingParams(booking));
};
