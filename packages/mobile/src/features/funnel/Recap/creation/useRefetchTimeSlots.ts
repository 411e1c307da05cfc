import { useEffect, useEffectEvent } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';

/** The chosen time may have closed in the meantime: whoever goes back for another must not find it open. */
export const useRefetchTimeSlots = (isRefused: boolean) => {
  const dispatch = useAppDispatch();
  const day = useAppSelector(({ basket }) => basket.appointmentDate);
  const askAgain = useEffectEvent(() => dispatch(actions.basket.fetchTimeSlots(day ?? undefined)));
  useEffect(() => {
    if (isRefused) askAgain();
  }, [isRefused]);
};
