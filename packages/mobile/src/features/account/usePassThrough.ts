import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { Oauth } from './social/useOauth';
import { useFocusEffect } from './useFocusEffect';
import { useStopWaiting } from './useStopWaiting';

/**
 * For a screen that leads to an account. Leaving it drops its attempt, whose answer can still sign the customer in on
 * the next screen: whoever got an account by another way than the screen in sight is taken back through it.
 */
export const usePassThrough = ({ submitted, setSubmitted }: Oauth) => {
  const navigation = useMainStackNavigation();
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);

  const passThrough = useEffectEvent(() => {
    if (!submitted) navigation.goBack();
  });
  useEffect(() => {
    if (isFocused && isSignedIn) passThrough();
  }, [isFocused, isSignedIn]);

  useFocusEffect({ onDidBlur: () => setSubmitted() });
  useStopWaiting();
};
