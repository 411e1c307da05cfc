import { useEffect } from 'react';
import { useGetPrestationDurationsQuery } from '@/data/queries/cleaningPrestations';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsInSight } from '@/navigation/useIsInSight';

/** The lengths on offer, and the one in the basket. */
export const useCleaningDuration = () => {
  const dispatch = useAppDispatch();
  const { duration, mode, cleaningPrestation } = useAppSelector(({ basket }) => basket);
  const { prestationDurations, prestationDurationsError } = useGetPrestationDurationsQuery({
    prestationReference: cleaningPrestation?.reference,
  });
  const chosen = prestationDurations?.find((offered) => offered.duration === duration);

  // It was chosen for another cleaning. What is booked already may stay as it is.
  const isCarriedOver = mode === 'creation' && duration !== null && !chosen;
  const isInSight = useIsInSight();
  const hasToGo = isCarriedOver && isInSight && prestationDurations !== undefined;
  useEffect(() => {
    if (hasToGo) dispatch(setBasketAttributeValue('duration', null));
  }, [hasToGo, dispatch]);

  return {
    prestationDurations,
    prestationDurationsError,
    duration,
    hint: chosen?.hint,
    /** Until the answer comes, nobody knows whether the duration can stay. */
    isUncertain: isCarriedOver && !prestationDurationsError,
    choose: (minutes: number) => dispatch(setBasketAttributeValue('duration', minutes)),
  };
};
