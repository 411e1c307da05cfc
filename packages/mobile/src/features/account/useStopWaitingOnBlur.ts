import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';

/** Resets the loading state when the customer leaves the screen, so that they can try again here or elsewhere. */
export const useStopWaitingOnBlur = () => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(
      () => () => {
        dispatch(actions.users.stopWaiting());
      },
      [dispatch],
    ),
  );
};
