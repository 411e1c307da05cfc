import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, usePreventRemove } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { createPlainStack } from '@/testing/createPlainStack';
import { openDestination, toHome, toInfos } from './destinations';

// Tabs stand in for the sheets: the main stack stays mounted behind both.
const Sheets = createBottomTabNavigator();
const Stack = createPlainStack();
const onPreventedRemove = jest.fn();

const Tabs = () => <Text>Tabs</Text>;
const Booking = ({ route }: { route: { params?: { bookingId?: string } } }) => (
  <Text>{route.params?.bookingId}</Text>
);
const Editor = () => {
  usePreventRemove(true, ({ data }) => onPreventedRemove(data.action));
  return <Text>Unsaved changes</Text>;
};

const MainStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="MainTabs" component={Tabs} />
    <Stack.Screen name="BookingShow" component={Booking} />
    <Stack.Screen name="CustomerProfile" component={Editor} />
  </Stack.Navigator>
);

const open = (...names: string[]) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Sheets.Navigator tabBar={() => null}>
        <Sheets.Screen name="MainStack" component={MainStack} />
        <Sheets.Screen name="MembershipPaywall" component={Tabs} />
      </Sheets.Navigator>
    </NavigationContainer>,
  ).then(async () => {
    for (const name of names) await act(() => navigationRef.navigate(name as 'MembershipPaywall'));
  });

it('lets a screen ask about unsaved changes before a link opens another screen', async () => {
  await open('CustomerProfile');
  await act(() => openDestination(toHome()));
  expect(screen.getByText('Unsaved changes')).toBeVisible();

  await act(() => navigationRef.dispatch(onPreventedRemove.mock.lastCall?.[0]));
  expect(screen.getByText('Tabs')).toBeVisible();
});

it('closes an open sheet to show a booking, and replaces that booking with the next one', async () => {
  await open('MembershipPaywall');
  for (const bookingId of ['order_1', 'order_2']) {
    await act(() => openDestination(toInfos({ bookingId, bookingType: 'order' })));
    expect(screen.getByText(bookingId)).toBeVisible();
  }
  await act(() => navigationRef.goBack());
  expect(screen.getByText('Tabs')).toBeVisible();
});
