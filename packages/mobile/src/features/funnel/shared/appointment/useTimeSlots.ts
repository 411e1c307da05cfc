import { useLayoutEffect } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';

/** Asks once, as the step opens, when pros can come. Tells whether an answer is on its way. */
export const useTimeSlots = () => {
  const dispatch = useAppDispatch();
  // Before anything is seen: days that are about to change must not flash up.
  useLayoutEffect(() => {
    dispatch(actions.basket.fetchTimeSlots());
  }, [dispatch]);
  return useAppSelector(({ basket }) => basket.closedTimeSlots.isLoading);
};
