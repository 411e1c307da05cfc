import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/data/store/store';
import { Menu } from '@/features/account/Menu/Menu';
import { Home } from '@/features/home/Home/Home';
import type { MainTabsParams } from '@/navigation/params';
import { getMainTabOptions } from './mainTabOptions';
import { Placeholder } from './Placeholder';
import { useHideSplashScreen } from './useHideSplashScreen';
import { withAuthenticationCheck } from './withAuthenticationCheck';

const Tabs = createBottomTabNavigator<MainTabsParams>();
const MyAccount = withAuthenticationCheck(() => <Menu />);

export function MainTabs() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { bottom } = useSafeAreaInsets();
  useHideSplashScreen();

  const titleForCustomersOnly = isSignedIn ? {} : { title: '' };
  return (
    <Tabs.Navigator initialRouteName="Home" screenOptions={getMainTabOptions(bottom)}>
      <Tabs.Screen name="Home" component={Home} />
      <Tabs.Screen name="Messages" component={Placeholder} options={titleForCustomersOnly} />
      <Tabs.Screen name="Bookings" component={Placeholder} options={titleForCustomersOnly} />
      <Tabs.Screen name="MyAccount" component={MyAccount} options={titleForCustomersOnly} />
    </Tabs.Navigator>
  );
}
