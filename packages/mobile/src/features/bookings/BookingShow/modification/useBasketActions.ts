import { useMemo } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { removeSteps } from '@/navigation/removeSteps';
import { isBookingFunnelScreen } from '@/navigation/screens';

const {
  reset,
  initializeModification,
  initializePrestationsModification,
  initializeAppointmentModification,
} = actions.basket;

/** The store actions that load a booking into the basket to modify it. */
export const useBasketActions = () => {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      resetBasketBeforeModification: (...options: Parameters<typeof reset>) => {
        dispatch(reset(...options));
        // A push notification may have opened this booking above the steps of another one.
        removeSteps(isBookingFunnelScreen);
      },
      initializeModification: (...options: Parameters<typeof initializeModification>) =>
        dispatch(initializeModification(...options)),
      initializePrestationsModification: (...options: Parameters<typeof initializePrestationsModification>) =>
        dispatch(initializePrestationsModification(...options)),
      initializeAppointmentModification: (...options: Parameters<typeof initializeAppointmentModification>) =>
        dispatch(initializeAppointmentModification(...options)),
    }),
    [dispatch],
  );
};

export type BasketActions = ReturnType<typeof useBasketActions>;
