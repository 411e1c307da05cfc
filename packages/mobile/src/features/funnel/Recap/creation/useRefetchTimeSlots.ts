import { useEffect, useEffectEvent } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';

/**
 * Fetches the time slots again after a refused booking. The chosen time may be taken, and
 * should not be offered again when the customer goes back.
 */
export const useRefetchTimeSlots = (isRefused: boolean) => {
  const dispatch = useAppDispatch();
  const refetch = useEffectEvent(() => dispatch(actions.basket.refetchTimeSlots()));
  useEffect(() => {
    if (isRefused) refetch();
  }, [isRefused]);
};
