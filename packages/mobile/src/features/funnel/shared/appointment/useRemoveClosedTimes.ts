import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { getClosedTimesInBasket } from '@/data/store/slices/basket/selectors/appointment';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsInSight } from '@/navigation/useIsInSight';

/**
 * Removes chosen times that are no longer available. The customer can't deselect them,
 * because they are no longer shown.
 */
export const useRemoveClosedTimes = () => {
  const dispatch = useAppDispatch();
  const closedTimes = useAppSelector(getClosedTimesInBasket);
  const isInSight = useIsInSight();
  useEffect(() => {
    if (!isInSight) return;
    for (const time of closedTimes) dispatch(actions.basket.updateAppointment(time, false, false));
  }, [isInSight, closedTimes, dispatch]);
};
