import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useFocusEffect } from './useFocusEffect';
import { useStopWaitingOnBlur } from './useStopWaitingOnBlur';

type SignInAttempt = {
  /** Whether the customer waits for an account that they asked for on this screen. */
  isPending: () => boolean;
  cancel: () => void;
};

/**
 * For a screen that leads to an account. Leaving it drops its attempt, whose answer can still sign the customer in on
 * the next screen: whoever got an account by another way than the screen in sight is taken back through it.
 */
export const useSkipWhenSignedIn = ({ isPending, cancel }: SignInAttempt) => {
  const navigation = useMainStackNavigation();
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);

  const skipIfSignedIn = () => {
    if (isSignedIn && navigation.isFocused() && !isPending()) navigation.goBack();
  };
  const onSignIn = useEffectEvent(skipIfSignedIn);
  useEffect(() => {
    if (isSignedIn) onSignIn();
  }, [isSignedIn]);

  useFocusEffect({ onDidFocus: skipIfSignedIn, onDidBlur: () => cancel() });
  useStopWaitingOnBlur();
};
