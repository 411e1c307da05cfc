import type { Booking } from '@tolvik/common/bookings/types';
import { useUpdateInstantTaxCreditInterested } from '@/data/queries/bookingChanges';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';

/** Saves the customer's choice. If they have no account for the tax credit yet, then opens the website to create it. */
export const useSwitchTaxCredit = (booking: Booking, user?: User) => {
  const navigation = useMainStackNavigation();
  const {
    updateInstantTaxCreditInterested,
    isUpdatingInstantTaxCreditInterested,
    updateInstantTaxCreditInterestedError,
  } = useUpdateInstantTaxCreditInterested((shouldRedirectAfterUpdate) => {
    if (shouldRedirectAfterUpdate) navigation.navigate(SCREENS.INSTANT_TAX_CREDIT_WEBVIEW, { booking });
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
