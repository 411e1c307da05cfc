import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAppSelector } from '@/data/store/store';
import type { MainTabsParams } from '@/navigation/params';
import { getMainTabOptions } from './mainTabOptions';
import { Placeholder } from './Placeholder';
import { useHideSplashScreen } from './useHideSplashScreen';

const Tabs = createBottomTabNavigator<MainTabsParams>();

export function MainTabs() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  useHideSplashScreen();

  const titleForCustomersOnly = isSignedIn ? {} : { title: '' };
  return (
    <Tabs.Navigator initialRouteName="Home" screenOptions={getMainTabOptions}>
      <Tabs.Screen name="Home" component={Placeholder} />
      <Tabs.Screen name="Messages" component={Placeholder} options={titleForCustomersOnly} />
      <Tabs.Screen name="Bookings" component={Placeholder} options={titleForCustomersOnly} />
      <Tabs.Screen name="MyAccount" component={Placeholder} options={titleForCustomersOnly} />
    </Tabs.Navigator>
  );
}
