import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTitle } from '@/app/headers/getTitle';
import { useAppSelector } from '@/data/store/store';
import { SignIn } from '@/features/account/SignIn/SignIn';
import type { MainTabsParams } from '@/navigation/params';
import { wrapTab } from '@/navigation/wrapTab';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { getScreen } from './getScreen';
import { getMainTabOptions } from './mainTabOptions';

/** Time for the first screen to render. */
const SPLASH_SCREEN_MS = 500;

const Tabs = createBottomTabNavigator<MainTabsParams>();

function Menu() {
  // After a sign-in, the menu replaces the form on the same screen, which screen readers would not notice.
  useAnnouncement(getTitle({ screenName: 'MyAccount' }) ?? '');
  const Screen = getScreen('MyAccount')();
  return <Screen />;
}

export function MainTabs() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    setTimeout(() => SplashScreen.hide(), SPLASH_SCREEN_MS);
  }, []);

  const titleForCustomersOnly = isSignedIn ? {} : { title: '', headerTitle: () => null };
  return (
    <Tabs.Navigator initialRouteName="Home" screenLayout={wrapTab} screenOptions={getMainTabOptions(bottom)}>
      <Tabs.Screen name="Home" getComponent={getScreen('Home')} />
      <Tabs.Screen name="Messages" getComponent={getScreen('Messages')} options={titleForCustomersOnly} />
      <Tabs.Screen name="Bookings" getComponent={getScreen('Bookings')} options={titleForCustomersOnly} />
      <Tabs.Screen name="MyAccount" component={isSignedIn ? Menu : SignIn} options={titleForCustomersOnly} />
    </Tabs.Navigator>
  );
}
