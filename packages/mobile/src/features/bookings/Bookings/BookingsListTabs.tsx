import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useAppSelector } from '@/data/store/store';
import { getTabBarOptions } from '@/navigation/getTabBarOptions';
import type { BookingsListParams } from '@/navigation/params';
import { TopTabBar } from '@/navigation/TopTabBar';
import { wrapTab } from '@/navigation/wrapTab';
import { NotConnected } from '../NotConnected';
import { BookingsHistory } from './BookingsHistory';
import { BookingsList } from './BookingsList';

const Tabs = createMaterialTopTabNavigator<BookingsListParams>();

/** All bookings of the customer: a tab for the upcoming ones and a tab for the others. */
export function BookingsListTabs() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  if (!isSignedIn) {
    return (
      <NotConnected
        emoji="🗓"
        scope="screens.bookings_list_not_connected"
        nextScreen="Bookings"
        testID="bookings-list-not-connected-loaded"
      />
    );
  }
  return (
    <Tabs.Navigator screenLayout={wrapTab} tabBar={TopTabBar} screenOptions={getTabBarOptions}>
      <Tabs.Screen name="Upcoming" component={BookingsList} />
      <Tabs.Screen name="History" component={BookingsHistory} />
    </Tabs.Navigator>
  );
}
