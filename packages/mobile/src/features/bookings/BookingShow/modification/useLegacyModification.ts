import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { User } from '@/data/session/user';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetBasketBeforeModification } from './resetBasketBeforeModification';

type LegacyModificationOptions = {
  booking?: Booking;
  universe?: Universe;
  user?: User;
  closeCancelModal: () => void;
};

/** Starts to modify the services or the date of a wellness booking. */
export const useLegacyModification = ({
  booking,
  universe,
  user,
  closeCancelModal,
}: LegacyModificationOptions) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  return {
    legacyModifyPrestations: () => {
      if (!booking || !universe) return;
      dispatch(resetBasketBeforeModification());
      dispatch(actions.basket.initializePrestationsModification(booking, universe));
      trackBookingInfosEvent({ eventType: 'ModifyServicesButtonClick', booking, user });
      navigation.navigate('Categories', { universe: universe.reference });
    },
    legacyModifyAppointment: () => {
      if (!booking || !universe) return;
      dispatch(resetBasketBeforeModification());
      dispatch(actions.basket.initializeAppointmentModification(booking, universe));
      // The cancellation dialog can also start this modification.
      closeCancelModal();
      trackBookingInfosEvent({ eventType: 'ModifyDateButtonClick', booking, user });
      navigation.navigate('AppointmentDay');
    },
  };
};
