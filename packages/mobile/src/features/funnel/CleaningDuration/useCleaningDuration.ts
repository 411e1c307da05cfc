import { useEffect } from 'react';
import { useGetPrestationDurationsQuery } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';

/** The available durations, and the chosen one. */
export const useCleaningDuration = () => {
  const dispatch = useAppDispatch();
  const { duration, mode, cleaningPrestation } = useAppSelector(({ basket }) => basket);
  const { prestationDurations, prestationDurationsError } = useGetPrestationDurationsQuery({
    prestationReference: cleaningPrestation?.reference,
  });
  const chosen = prestationDurations?.find((offered) => offered.duration === duration);

  // A duration chosen for another cleaning may not be available for this one. Existing bookings keep theirs.
  const isUnavailable = mode === 'creation' && duration !== null && !chosen;
  const isScreenVisible = useIsScreenVisible();
  const shouldClear = isUnavailable && isScreenVisible && prestationDurations !== undefined;
  useEffect(() => {
    if (shouldClear) dispatch(actions.basket.setBasketAttributeValue('duration', null));
  }, [shouldClear, dispatch]);

  return {
    prestationDurations,
    prestationDurationsError,
    duration,
    hint: chosen?.hint,
    /** The available durations are still loading, and the chosen one may not be among them. */
    isCheckingDuration: isUnavailable && !prestationDurationsError,
    choose: (minutes: number) => dispatch(actions.basket.setBasketAttributeValue('duration', minutes)),
  };
};
