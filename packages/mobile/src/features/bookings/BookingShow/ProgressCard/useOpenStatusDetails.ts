import type { Booking } from '@tolvik/common/bookings/types';
import { useMainStackNavigation } from '@/navigation/hooks';

/** Leads to what happens next, at length. */
export const useOpenStatusDetails = ({ public_id, type }: Booking) => {
  const navigation = useMainStackNavigation();
  return () => navigation.navigate('BookingStatusDetails', { bookingId: public_id, bookingType: type });
};
