import type { Booking } from '@tolvik/common/bookings/types';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { useUpdateInstantTaxCreditInterested } from '@/data/queries/bookingChanges';
import { useMainStackNavigation } from '@/navigation/hooks';

/** Saves the customer's choice. If they have no account for the tax credit yet, then opens the website to create it. */
export const useSwitchTaxCredit = (booking: Booking) => {
  const navigation = useMainStackNavigation();
  const track = useTrackBooking(booking);
  const {
    updateInstantTaxCreditInterested,
    isUpdatingInstantTaxCreditInterested,
    updateInstantTaxCreditInterestedError,
  } = useUpdateInstantTaxCreditInterested((isInterested) => {
    const shouldRedirectAfterUpdate = isInterested && !booking.user?.tolvik_care_pairing_initialized;
    if (shouldRedirectAfterUpdate) navigation.navigate('InstantTaxCreditWebview', { booking });
  });

  return {
    activate: () => {
      updateInstantTaxCreditInterested({ booking, isInterested: true });
      track('ActivateITCButtonClick');
    },
    deactivate: () => {
      updateInstantTaxCreditInterested({ booking, isInterested: false });
      track('DeactivateITCButtonClick');
    },
    isSwitching: isUpdatingInstantTaxCreditInterested,
    error: updateInstantTaxCreditInterestedError,
  };
};
