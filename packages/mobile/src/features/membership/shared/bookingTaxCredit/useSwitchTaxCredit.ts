import type { Booking } from '@tolvik/common/bookings/types';
import { useUpdateInstantTaxCreditInterested } from '@/data/queries/bookingChanges';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { useIsStillInFront } from '@/navigation/useIsStillInFront';

/** Without an account for it, the credit is switched on in two steps: the wish, then the account on the web site. */
export const useSwitchTaxCredit = (booking: Booking, user?: User) => {
  const navigation = useMainStackNavigation();
  const isStillInFront = useIsStillInFront();
  const {
    updateInstantTaxCreditInterested,
    isUpdatingInstantTaxCreditInterested,
    updateInstantTaxCreditInterestedError,
  } = useUpdateInstantTaxCreditInterested((shouldRedirectAfterUpdate) => {
    if (shouldRedirectAfterUpdate && isStillInFront())
      navigation.navigate(SCREENS.INSTANT_TAX_CREDIT_WEBVIEW, { booking });
  });

  return {
    activate: () => {
      const shouldRedirectAfterUpdate = !booking.user?.tolvik_care_pairing_initialized;
      updateInstantTaxCreditInterested({ booking, isInterested: true, shouldRedirectAfterUpdate });
      trackBookingInfosEvent({ eventType: 'ActivateITCButtonClick', booking, user });
    },
    deactivate: () => {
      updateInstantTaxCreditInterested({ booking, isInterested: false, shouldRedirectAfterUpdate: false });
      trackBookingInfosEvent({ eventType: 'DeactivateITCButtonClick', booking, user });
    },
    isSwitching: isUpdatingInstantTaxCreditInterested,
    error: updateInstantTaxCreditInterestedError,
  };
};
