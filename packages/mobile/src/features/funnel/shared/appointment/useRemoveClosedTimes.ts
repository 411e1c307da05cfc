import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { getClosedTimesInBasket } from '@/data/store/slices/basket/selectors/appointment';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';

/**
 * Removes chosen times that are no longer available. The customer can't deselect them,
 * because they are no longer shown.
 */
export const useRemoveClosedTimes = () => {
  const dispatch = useAppDispatch();
  const closedTimes = useAppSelector(getClosedTimesInBasket);
  const isScreenVisible = useIsScreenVisible();
  useEffect(() => {
    if (!isScreenVisible) return;
    for (const time of closedTimes) dispatch(actions.basket.updateAppointment(time, false, false));
  }, [isScreenVisible, closedTimes, dispatch]);
};
