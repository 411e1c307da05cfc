import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type NavigationAction, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { Booking } from '@tolvik/common/bookings/types';
import { createPlainStack } from '@/testing/createPlainStack';
import { navigationRef } from './navigationRef';
import {
  resetNavigationToAccountScreen,
  resetNavigationToBookingShow,
  resetNavigationToCancelledBooking,
  resetNavigationToHome,
  resetNavigationToItcWebView,
  resetOrderModificationFormAction,
  resetPotentialCreationFormAction,
} from './resets';

const Stack = createPlainStack();
const Blank = () => null;

const createTabs = (...names: string[]) => {
  const Tabs = createBottomTabNavigator();
  return () => (
    <Tabs.Navigator tabBar={() => null}>
      {names.map((name) => (
        <Tabs.Screen key={name} name={name} component={Blank} />
      ))}
    </Tabs.Navigator>
  );
};
const MainTabs = createTabs('Home', 'Messages', 'Bookings', 'MyAccount');
const BookingShow = createTabs('BookingInfos', 'BookingMessages');

const booking = { public_id: 'order_1', type: 'order' } as Booking;
const reference = { bookingId: 'order_1', bookingType: 'order' };

/** The name of the current route, then those of the routes that the back button opens. */
const walkBack = async () => {
  const names = [navigationRef.getCurrentRoute()?.name];
  while (navigationRef.getRootState()?.index) {
    await act(() => navigationRef.dispatch(StackActions.pop()));
    names.push(navigationRef.getCurrentRoute()?.name);
  }
  return names;
};

it.each<[string, NavigationAction, string[], object | undefined]>([
  ['the home screen', resetNavigationToHome(), ['Home'], undefined],
  ['the first tab', resetPotentialCreationFormAction, ['Home'], undefined],
  ['a booking', resetNavigationToBookingShow(booking), ['BookingInfos', 'Bookings'], reference],
  ['a cancelled booking', resetNavigationToCancelledBooking(booking), ['BookingInfos', 'Home'], reference],
  [
    'the messages of a booking',
    resetOrderModificationFormAction(booking),
    ['BookingMessages', 'Bookings'],
    reference,
  ],
  [
    'the tax credit',
    resetNavigationToItcWebView(booking),
    ['InstantTaxCreditWebview', 'BookingInfos', 'Bookings'],
    { booking },
  ],
  ['the account tab', resetNavigationToAccountScreen(), ['MyAccount'], undefined],
])('a reset to %s removes all routes that were open before', async (_, reset, names, params) => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainTabs" component={MainTabs} />
        <Stack.Screen name="BookingShow" component={BookingShow} />
        <Stack.Screen name="InstantTaxCreditWebview" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Messages' } }));
  await act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'BookingShow' } }));
  await act(() => navigationRef.dispatch(reset));
  expect(navigationRef.getRootState()?.routes.at(-1)?.params).toEqual(params);
  expect(await walkBack()).toEqual(names);
});
