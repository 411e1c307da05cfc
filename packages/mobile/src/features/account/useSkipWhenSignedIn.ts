import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';

type SignInAttempt = {
  /** Whether a sign-in or sign-up that was started on this screen is pending. */
  isPending: boolean;
  cancel: () => void;
};

/**
 * For sign-in and sign-up screens: goes back if the customer has signed in on another screen. Leaving a screen cancels
 * its pending attempt, but the server may still accept it and sign the customer in while the next screen is open.
 */
export const useSkipWhenSignedIn = ({ isPending, cancel }: SignInAttempt) => {
  const navigation = useMainStackNavigation();
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);

  const onSignedIn = useEffectEvent(() => {
    if (!isPending) navigation.goBack();
  });
  const onBlur = useEffectEvent(() => cancel());

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) onSignedIn();
    }, [isSignedIn]),
  );
  useFocusEffect(useCallback(() => () => onBlur(), []));
};
