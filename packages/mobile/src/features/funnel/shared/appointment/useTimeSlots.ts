import { useLayoutEffect } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';

/** Fetches the time slots when the step opens, and returns whether they are loading. */
export const useTimeSlots = () => {
  const dispatch = useAppDispatch();
  // A layout effect starts the request before the first paint, so that outdated days never flash up.
  useLayoutEffect(() => {
    dispatch(actions.basket.fetchTimeSlots());
  }, [dispatch]);
  return useAppSelector(({ basket }) => basket.closedTimeSlots.isLoading);
};
