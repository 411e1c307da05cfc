/*
 * Builds a press handler that first tracks the click, under the event name of the button that uses
 * it, and then opens the messages screen nested in `BookingShow`, with the params of this booking.
 */
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useMainStackNavigation } from '@/navigation/hooks';

/** Returns a callback that opens the conversation with the pro. */
export const useWriteToPro = (
  eventType: 'ContactProButtonClick' | 'MessageToProClick',
  booking: OrderRecord,
) => {
  const navigation = useMainStackNavigation();
  const track = useTrackBooking(booking);
  return () => {
    track(eventType);
    navigation.navigate('BookingShow', { screen: 'BookingMessages', ...toBookingParams(booking) });
  };
};
