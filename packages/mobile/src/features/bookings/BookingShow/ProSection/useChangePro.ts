import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { useFindNewPro } from '@/data/queries/bookingChanges';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow } from '@/navigation/resets';
import { useModalObject } from '@/ui/modals/useModalObject';

/** Asks for another pro. The order becomes a request again, whose screen replaces this one. */
export const useChangePro = (booking: Booking, user?: User) => {
  const navigation = useMainStackNavigation();
  const { isOpen, open, close } = useModalObject();
  const { findNewPro, isFindingNewPro, findNewProError } = useFindNewPro((potential) =>
    navigation.dispatch(resetNavigationToBookingShow(potential)),
  );
  const { universe } = booking;
  const { can_change_pro, potential_public_id: publicId } = isOrder(booking) ? booking : {};

  return {
    canChangePro: Boolean(can_change_pro && publicId) && isHourlyBasedReference(universe),
    isFindingNewPro,
    findNewProError,
    askToChangePro: () => {
      trackBookingInfosEvent({ eventType: 'ChangeProButtonClick', booking, user });
      open();
    },
    changeProModal: {
      isOpen,
      universeReference: universe,
      closeModal: close,
      changePro: () => {
        close();
        if (publicId) findNewPro({ publicId, cancellationReason: 'wants_other_pro' });
      },
    },
  };
};

export type ProChange = ReturnType<typeof useChangePro>;
