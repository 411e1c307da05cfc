/*
 * Handles a customer's wish for another pro in two steps. `askToChangePro` tracks the click and
 * opens a modal, then the modal's `changePro` closes it and sends the request with the order's
 * potential id. The callback given to `useFindNewPro` receives the new potential and resets the
 * navigation to it.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { useFindNewPro } from '@/data/queries/bookingChanges';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow } from '@/navigation/resets';
import { useModalObject } from '@/ui/modals/useModalObject';

/** Asks for another pro. The order becomes a request again, whose screen replaces this one. */
export const useChangePro = (booking: Booking) => {
  const navigation = useMainStackNavigation();
  const track = useTrackBooking(booking);
  const { isOpen, open, close } = useModalObject();
  const { findNewPro, isFindingNewPro, findNewProError } = useFindNewPro((potential) =>
    navigation.dispatch(resetNavigationToBookingShow(potential)),
  );
  const { universe } = booking;
  // A booking that isn't an order leaves both values undefined, so `canChangePro` is false and
  // `changePro` sends nothing.
  const { can_change_pro, potential_public_id: publicId } = isOrder(booking) ? booking : {};

  return {
    canChangePro: Boolean(can_change_pro && publicId) && isHourlyBasedReference(universe),
    isFindingNewPro,
    findNewProError,
    askToChangePro: () => {
      track('ChangeProButtonClick');
      open();
    },
    changeProModal: {
      isOpen,
      universeReference: universe,
      closeModal: close,
      changePro: () => {
        close();
        // `canChangePro` already requires the id, but the modal can be called without that flag,
        // so the id is tested again.
        if (publicId) findNewPro({ publicId, cancellationReason: 'wants_other_pro' });
      },
    },
  };
};

export type ProChange = ReturnType<typeof useChangePro>;
