import { StackActions } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { networkErrorAlert } from '@/integrations/alerts/networkErrorAlert';
import { logSignInAutoToUniverse } from '@/integrations/tracking/signIns';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { SCREENS } from '@/navigation/screens';
import { hasLaunchFailed, isLaunchComplete } from './launchState';
import { SplashPicture } from './SplashPicture';
import { startUp } from './startUp';
import { useIsNavigationReady } from './useIsNavigationReady';

/** Sends the first requests, then opens the home screen. Renders nothing while the splash screen is visible. */
export function Loader() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const isNavigationReady = useIsNavigationReady();
  const isComplete = useAppSelector(isLaunchComplete);
  const hasFailed = useAppSelector(hasLaunchFailed);
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const [isSplashHidden, setIsSplashHidden] = useState(false);

  const start = useCallback(() => startUp(dispatch), [dispatch]);

  // A layout effect, so that the requests start before the first paint.
  useLayoutEffect(() => {
    start();
  }, [start]);

  useEffect(() => {
    if (!hasFailed) return;
    // On Android, the splash screen covers dialogs.
    SplashScreen.hide();
    setIsSplashHidden(true);
    networkErrorAlert(start);
  }, [hasFailed, start]);

  useEffect(() => {
    if (!isComplete || !isNavigationReady) return;
    if (isSignedIn) logSignInAutoToUniverse();
    navigation.dispatch(
      isSignedIn ? StackActions.replace(SCREENS.MAIN_TABS, { screen: 'Home' }) : resetNavigationToHome(),
    );
  }, [isComplete, isNavigationReady, isSignedIn, navigation]);

  return isSplashHidden ? <SplashPicture /> : null;
}
