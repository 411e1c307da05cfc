import { StackActions } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useCallback, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { networkErrorAlert } from '@/integrations/alerts/networkErrorAlert';
import { logSignInAutoToUniverse } from '@/integrations/tracking/signIns';
import { useMainStackNavigation } from '@/navigation/hooks';
import { navigationRef } from '@/navigation/navigationRef';
import { resetNavigationToHome } from '@/navigation/resets';
import splashPicture from '@/ui/images/assets/launch/splash.png';
import { hasLaunchFailed, isLaunchComplete } from './launchState';
import { startUp } from './startUp';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Same size as on the native splash screen: see `plugins/nativePlugins.ts`.
  picture: { width: 120, height: 120 },
});

const subscribeToNavigation = (onReady: () => void) => navigationRef.addListener('ready', onReady);

/** Sends the first requests, then opens the home screen. Renders nothing while the splash screen is visible. */
export function Loader() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const isNavigationReady = useSyncExternalStore(subscribeToNavigation, () => navigationRef.isReady());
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
      isSignedIn ? StackActions.replace('MainTabs', { screen: 'Home' }) : resetNavigationToHome(),
    );
  }, [isComplete, isNavigationReady, isSignedIn, navigation]);

  if (!isSplashHidden) return null;
  // Looks the same as the native splash screen.
  return (
    <View style={styles.screen}>
      <Image source={splashPicture} style={styles.picture} />
    </View>
  );
}
