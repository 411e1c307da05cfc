import { usePreventRemoveContext } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { isSendingBookingNow } from '@/features/basket/shared/payment/useSendBooking';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow, resetNavigationToHome } from '@/navigation/resets';

/**
 * A push can open the celebration above a payment or a profile with unsaved changes. These block a reset of the
 * navigation, so they stay below.
 */
export const useLeaveCelebration = () => {
  const navigation = useMainStackNavigation();
  const { preventedRoutes } = usePreventRemoveContext();
  const canReset = () => !isSendingBookingNow() && Object.keys(preventedRoutes).length === 0;
  return {
    close: () => {
      if (canReset()) navigation.dispatch(resetNavigationToHome());
      else navigation.goBack();
    },
    openBooking: (booking: Booking) => {
      if (canReset()) navigation.dispatch(resetNavigationToBookingShow(booking));
      else navigation.replace('BookingShow', toBookingParams(booking));
    },
  };
};
