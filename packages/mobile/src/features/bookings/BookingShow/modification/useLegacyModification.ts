/*
 * Provides two handlers that load a wellness booking into the basket and open the first screen of
 * the matching flow: the categories for services, the day for the appointment. Both do nothing
 * without a booking and its universe, and both reset the basket first.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetBasketBeforeModification } from './resetBasketBeforeModification';

type LegacyModificationOptions = {
  booking?: Booking;
  universe?: Universe;
  closeCancelModal: () => void;
};

/** Starts to modify the services or the date of a wellness booking. */
export const useLegacyModification = ({ booking, universe, closeCancelModal }: LegacyModificationOptions) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const track = useTrackBooking(booking);
  return {
    legacyModifyPrestations: () => {
      if (!booking || !universe) return;
      // The reset must come before the initialization, or it would discard the booking just
      // loaded. It also closes booking screens that show the previous basket, so it has to precede
      // the navigation.
      dispatch(resetBasketBeforeModification());
      dispatch(actions.basket.initializePrestationsModification(booking, universe));
      track('ModifyServicesButtonClick');
      navigation.navigate('Categories', { universe: universe.reference });
    },
    legacyModifyAppointment: () => {
      if (!booking || !universe) return;
      dispatch(resetBasketBeforeModification());
      dispatch(actions.basket.initializeAppointmentModification(booking, universe));
      // The cancellation dialog can also start this modification.
      closeCancelModal();
      track('ModifyDateButtonClick');
      navigation.navigate('AppointmentDay');
    },
  };
};
