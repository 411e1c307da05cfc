import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { BasketActions } from './useBasketActions';

type LegacyModificationOptions = Omit<BasketActions, 'initializeModification'> & {
  booking?: Booking;
  universe?: Universe;
  user?: User;
  closeCancelModal: () => void;
};

/** Starts to modify the services or the date of a wellness booking. */
export const useLegacyModification = ({
  resetBasketBeforeModification,
  initializePrestationsModification,
  initializeAppointmentModification,
  booking,
  universe,
  user,
  closeCancelModal,
}: LegacyModificationOptions) => {
  const navigation = useMainStackNavigation();
  return {
    legacyModifyPrestations: () => {
      if (!booking || !universe) return;
      resetBasketBeforeModification();
      initializePrestationsModification(booking, universe);
      trackBookingInfosEvent({ eventType: 'ModifyServicesButtonClick', booking, user });
      navigation.navigate('Categories', { universe: universe.reference });
    },
    legacyModifyAppointment: () => {
      if (!booking || !universe) return;
      resetBasketBeforeModification();
      initializeAppointmentModification(booking, universe);
      // The cancellation dialog can also start this modification.
      closeCancelModal();
      trackBookingInfosEvent({ eventType: 'ModifyDateButtonClick', booking, user });
      navigation.navigate('AppointmentDay');
    },
  };
};
