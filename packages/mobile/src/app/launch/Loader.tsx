import { StackActions } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { networkErrorAlert } from '@/integrations/networkErrorAlert';
import { logSignInAutoToUniverse } from '@/integrations/tracking/signIns';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { SCREENS } from '@/navigation/screens';
import { hasLaunchFailed, isLaunchComplete } from './launchState';
import { startUp } from './startUp';
import { useIsNavigationReady } from './useIsNavigationReady';

/** Draws nothing: the splash screen stays until the tabs hide it. */
export function Loader() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const isNavigationReady = useIsNavigationReady();
  const isComplete = useAppSelector(isLaunchComplete);
  const hasFailed = useAppSelector(hasLaunchFailed);
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);

  const start = useCallback(() => startUp(dispatch), [dispatch]);

  useEffect(() => {
    start();
  }, [start]);

  useEffect(() => {
    if (hasFailed) networkErrorAlert(start);
  }, [hasFailed, start]);

  useEffect(() => {
    if (!isComplete || !isNavigationReady) return;
    if (isSignedIn) logSignInAutoToUniverse();
    navigation.dispatch(
      isSignedIn ? StackActions.replace(SCREENS.MAIN_TABS, { screen: 'Home' }) : resetNavigationToHome(),
    );
  }, [isComplete, isNavigationReady, isSignedIn, navigation]);

  return null;
}
