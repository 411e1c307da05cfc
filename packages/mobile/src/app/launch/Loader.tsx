import { StackActions } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useCallback, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { networkErrorAlert } from '@/integrations/networkErrorAlert';
import { logSignInAutoToUniverse } from '@/integrations/tracking/signIns';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { SCREENS } from '@/navigation/screens';
import splashPicture from '@/ui/images/assets/launch/splash.png';
import { hasLaunchFailed, isLaunchComplete } from './launchState';
import { startUp } from './startUp';
import { useIsNavigationReady } from './useIsNavigationReady';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // As wide as `plugins/nativePlugins.ts` makes it on the splash screen.
  picture: { width: 120, height: 120 },
});

/** Lies behind the splash screen, which stays until the tabs hide it, and looks the same. */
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
    if (!hasFailed) return;
    // Android keeps dialogs behind its splash screen.
    SplashScreen.hide();
    networkErrorAlert(start);
  }, [hasFailed, start]);

  useEffect(() => {
    if (!isComplete || !isNavigationReady) return;
    if (isSignedIn) logSignInAutoToUniverse();
    navigation.dispatch(
      isSignedIn ? StackActions.replace(SCREENS.MAIN_TABS, { screen: 'Home' }) : resetNavigationToHome(),
    );
  }, [isComplete, isNavigationReady, isSignedIn, navigation]);

  return (
    <View style={styles.screen}>
      <Image source={splashPicture} style={styles.picture} />
    </View>
  );
}
