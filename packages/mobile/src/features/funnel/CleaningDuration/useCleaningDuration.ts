/*
 * Joins the offered durations with the one in the basket and returns both, with a hint and a
 * setter. It also removes a duration that doesn't fit the chosen cleaning, but only while its
 * screen is visible.
 */
import { useEffect } from 'react';
import { useGetPrestationDurationsQuery } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';

/** The available durations, and the chosen one. */
export const useCleaningDuration = () => {
  const dispatch = useAppDispatch();
  const { duration, mode, cleaningPrestation } = useAppSelector(({ basket }) => basket);
  const { prestationDurations, prestationDurationsError, isLoading } = useGetPrestationDurationsQuery({
    prestationReference: cleaningPrestation?.reference,
  });
  const chosen = prestationDurations?.find((offered) => offered.duration === duration);

  // A duration chosen for another cleaning may not be available for this one. Existing bookings keep theirs.
  const isScreenVisible = useIsScreenVisible();
  const isUnavailable = prestationDurations !== undefined && duration !== null && !chosen;
  // A stack keeps the screens below the top one mounted, so this hook can still run when its
  // screen is covered. The check then waits until the screen is visible again.
  const shouldClear = isUnavailable && mode === 'creation' && isScreenVisible;
  // Depends on the boolean alone, so it dispatches when that turns true and not on each render.
  useEffect(() => {
    if (shouldClear) dispatch(actions.basket.setBasketAttributeValue('duration', null));
  }, [shouldClear, dispatch]);

  return {
    prestationDurations,
    prestationDurationsError,
    isLoading,
    duration,
    hint: chosen?.hint,
    choose: (minutes: number) => dispatch(actions.basket.setBasketAttributeValue('duration', minutes)),
  };
};
