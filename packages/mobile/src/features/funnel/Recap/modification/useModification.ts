/*
 * Gathers what a screen needs to show and submit a modified cleaning. The store supplies the
 * basket and the previous booking, their comparison decides what submitting does, and the other
 * fields of the request hook pass through unchanged.
 */
import { hasModificationsForCleaning } from '@tolvik/common/basket/cleaningModifications';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow } from '@/navigation/resets';
import { useModificationRequest } from '../../shared/modification/useModificationRequest';

/** Compares the basket with the booking, and sends it only if something changed. */
export const useModification = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const basket = useAppSelector((state) => state.basket);
  const hasModifications = hasModificationsForCleaning({
    ...basket,
    booking: previousBooking,
    weeklyRecurrence: basket.weekly_recurrence,
  });

  // `send` is kept out of the returned fields, so callers go through `submitModification` and its
  // check.
  const { send, ...request } = useModificationRequest();

  // With changes but no previous booking, `shouldShowModificationAlert` is null rather than
  // `false`, so use it as a condition.
  return {
    ...request,
    previousBooking,
    hasModifications,
    /** A booking that no pro has accepted yet changes directly, so it needs no notice. */
    shouldShowModificationAlert: !hasModifications || (previousBooking && isOrder(previousBooking)),
    submitModification: () => {
      // Without a previous booking there is no page to return to, so this case also sends.
      if (hasModifications || !previousBooking) return send();
      navigation.dispatch(resetNavigationToBookingShow(previousBooking));
      dispatch(actions.basket.reset());
    },
  };
};
