import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { MutationObserver } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/data/queries/queryClient';
import { SET_INITIAL_SUCCESS, SIGNOUT } from '@/data/store/slices/users/actionTypes';
import { store } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import { createPlainStack } from '@/testing/createPlainStack';
import { NativeModal } from '@/ui/modals/NativeModal';
import { canRestart } from './canRestart';

const Sheets = createPlainStack();
const Stack = createPlainStack();
const Tabs = createBottomTabNavigator();
const BookingTabs = createBottomTabNavigator();

const Screen = () => <Text>Screen</Text>;
const Bookings = () => (
  <BookingTabs.Navigator>
    <BookingTabs.Screen name="Upcoming" component={Screen} />
  </BookingTabs.Navigator>
);
const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Screen} />
    <Tabs.Screen name="Bookings" component={Bookings} />
    <Tabs.Screen name="MyAccount" component={Screen} />
  </Tabs.Navigator>
);
const MainStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="MainTabs" component={MainTabs} />
    <Stack.Screen name="BookingShow" component={Screen} />
  </Stack.Navigator>
);

const openApp = (isDialogOpen = false) =>
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Sheets.Navigator>
          <Sheets.Screen name="MainStack" component={MainStack} />
          <Sheets.Screen name="MembershipPaywall" component={Screen} />
        </Sheets.Navigator>
      </NavigationContainer>
      <NativeModal isOpen={isDialogOpen} />
    </>,
  );
const open = (name: string, params?: object) =>
  act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
const openTab = (screen: string) => open('MainTabs', { screen });

beforeEach(() => store.dispatch({ type: SET_INITIAL_SUCCESS, payload: { email: 'camille@tolvik.test' } }));
afterEach(() => queryClient.clear());

describe('a restart to install an update', () => {
  it('is not possible before the first screen has opened', () => {
    expect(canRestart()).toBe(false);
  });

  it('is possible on all tabs, but not with a screen or sheet above them', async () => {
    await openApp();
    for (const tab of ['Bookings', 'MyAccount', 'Home']) {
      await openTab(tab);
      expect([tab, canRestart()]).toEqual([tab, true]);
    }
    for (const screen of ['BookingShow', 'MembershipPaywall']) {
      await open(screen);
      expect([screen, canRestart()]).toEqual([screen, false]);
      await act(() => navigationRef.goBack());
      expect(canRestart()).toBe(true);
    }
  });

  it('would lose what the customer types in the sign-in form of the account tab', async () => {
    await openApp();
    store.dispatch({ type: SIGNOUT });
    expect(canRestart()).toBe(true);
    await openTab('MyAccount');
    expect(canRestart()).toBe(false);
  });

  it('would close a dialog', async () => {
    await openApp(true);
    expect(canRestart()).toBe(false);
  });

  it('would interrupt a change that is being sent', async () => {
    await openApp();
    const { promise, resolve: respond } = Promise.withResolvers<void>();
    const change = new MutationObserver(queryClient, { mutationFn: () => promise }).mutate();
    expect(canRestart()).toBe(false);
    respond();
    await change;
    expect(canRestart()).toBe(true);
  });
});
