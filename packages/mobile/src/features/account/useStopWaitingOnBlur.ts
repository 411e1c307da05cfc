import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';

/** For a form that leads to an account: whoever leaves it can try again, there or on another screen. */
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
