import type { OrderRecord } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useMainStackNavigation } from '@/navigation/hooks';

/** Returns a callback that opens the conversation with the pro. */
export const useWriteToPro = (
  eventType: 'ContactProButtonClick' | 'MessageToProClick',
  booking: OrderRecord,
  user?: User,
) => {
  const navigation = useMainStackNavigation();
  return () => {
    trackBookingInfosEvent({ eventType, booking, user });
    navigation.navigate('BookingShow', { screen: 'BookingMessages', ...toBookingParams(booking) });
  };
};
