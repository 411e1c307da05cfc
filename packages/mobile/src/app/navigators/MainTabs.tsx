import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTitle } from '@/app/headers/getTitle';
import { useAppSelector } from '@/data/store/store';
import type { MainTabsParams } from '@/navigation/params';
import { wrapTab } from '@/navigation/wrapTab';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { getScreen } from './getScreen';
import { getMainTabOptions } from './mainTabOptions';
import { useHideSplashScreen } from './useHideSplashScreen';
import { withAuthenticationCheck } from './withAuthenticationCheck';

const Tabs = createBottomTabNavigator<MainTabsParams>();
const MyAccount = withAuthenticationCheck(() => {
  // After a sign-in, the menu replaces the form on the same screen, which screen readers would not notice.
  useAnnouncement(getTitle({ screenName: 'MyAccount' }) ?? '');
  const Menu = getScreen('MyAccount')();
  return <Menu />;
});

export function MainTabs() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { bottom } = useSafeAreaInsets();
  useHideSplashScreen();

  const titleForCustomersOnly = isSignedIn ? {} : { title: '', headerTitle: () => null };
  return (
    <Tabs.Navigator initialRouteName="Home" screenLayout={wrapTab} screenOptions={getMainTabOptions(bottom)}>
      <Tabs.Screen name="Home" getComponent={getScreen('Home')} />
      <Tabs.Screen name="Messages" getComponent={getScreen('Messages')} options={titleForCustomersOnly} />
      <Tabs.Screen name="Bookings" getComponent={getScreen('Bookings')} options={titleForCustomersOnly} />
      <Tabs.Screen name="MyAccount" component={MyAccount} options={titleForCustomersOnly} />
    </Tabs.Navigator>
  );
}
