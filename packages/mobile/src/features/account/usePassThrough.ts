import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useFocusEffect } from './useFocusEffect';
import { useStopWaiting } from './useStopWaiting';

type Attempt = {
  /** Whether the customer waits for an account that they asked for on this screen. */
  isUnderWay: () => boolean;
  drop: () => void;
};

/**
 * For a screen that leads to an account. Leaving it drops its attempt, whose answer can still sign the customer in on
 * the next screen: whoever got an account by another way than the screen in sight is taken back through it.
 */
export const usePassThrough = ({ isUnderWay, drop }: Attempt) => {
  const navigation = useMainStackNavigation();
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);

  const passThrough = () => {
    if (isSignedIn && navigation.isFocused() && !isUnderWay()) navigation.goBack();
  };
  const followSession = useEffectEvent(passThrough);
  useEffect(() => {
    if (isSignedIn) followSession();
  }, [isSignedIn]);

  useFocusEffect({ onDidFocus: passThrough, onDidBlur: () => drop() });
  useStopWaiting();
};
