/*
 * Lets screens throw while they render and checks what the customer sees instead, with a real
 * store and a marketplace that answers requests. The tabs are nested in a stack and both use the
 * layout under test, so an error is caught by the innermost screen around it. FailingScreen reads
 * its data from a variable shared by the tests: replacing that variable decides whether the next
 * attempt succeeds.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Universe } from '@tolvik/common/catalogue/types';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { Text } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { type Marketplace, openMarketplace } from '@/testing/openMarketplace';
import { withProviders } from '@/testing/withProviders';
import { navigationRef } from './navigationRef';
import { wrapScreen } from './wrapScreen';

const Tabs = createBottomTabNavigator();
const Stack = createStackNavigator();

let response: { title: string | null };
const FailingScreen = () => {
  // The cast hides that the title can be null. While the query is loading, data is undefined and
  // the text is empty. Once { title: null } arrives, toUpperCase throws during rendering.
  const { data } = useQuery({ queryKey: ['title'], queryFn: async () => response as { title: string } });
  return <Text>{data?.title.toUpperCase()}</Text>;
};
const CatalogueScreen = () => {
  // The cast hides that the list can be empty. The universe is then undefined, and reading its
  // reference throws until the catalogue has been fetched.
  const [universe] = useAppSelector(({ universes }) => universes.all as [Universe]);
  return <Text>{universe.reference}</Text>;
};
const WorkingScreen = () => <Text>Bookings are here</Text>;

const HomeTabs = () => (
  <Tabs.Navigator screenLayout={wrapScreen} screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="Home" component={FailingScreen} />
    <Tabs.Screen name="Bookings" component={WorkingScreen} />
  </Tabs.Navigator>
);

const openApp = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={wrapScreen} screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="MainTabs" component={HomeTabs} />
        <Stack.Screen name="Recap" component={FailingScreen} />
        <Stack.Screen name="Payment" component={FailingScreen} options={{ headerShown: true }} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(),
  );

const open = (name: string) => act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));

let marketplace: Marketplace;

beforeEach(async () => {
  marketplace = await openMarketplace();
  // React logs rendering errors to the console, which would clutter the output of tests that cause
  // them on purpose.
  jest.spyOn(console, 'error').mockImplementation();
  // Only records the calls: the real notifier still runs.
  jest.spyOn(errorNotifier, 'notify');
  response = { title: null };
});
afterEach(async () => {
  jest.restoreAllMocks();
  await marketplace.close();
});

it('reports a tab that fails to render, keeps the others working, and retries when the customer returns', async () => {
  await openApp();
  expect(await screen.findByRole('alert')).toHaveTextContent(/unknown error/);
  expect(errorNotifier.notify).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByText('Bookings'));
  expect(screen.getByText('Bookings are here')).toBeVisible();

  // The response still has no title, so the retry on return fails again and the alert comes back.
  await fireEvent.press(screen.getByText('Home'));
  expect(await screen.findByRole('alert')).toBeVisible();

  await fireEvent.press(screen.getByText('Bookings'));
  // Has to change before the return to Home, which starts the retry. The failed screen has cleared
  // unused queries from the cache, so the title is fetched anew and 'Hello' is drawn as HELLO.
  response = { title: 'Hello' };
  await fireEvent.press(screen.getByText('Home'));
  expect(await screen.findByText('HELLO')).toBeVisible();
});

it('fetches the catalogue again before it retries, because the old one may have caused the error', async () => {
  await render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={wrapScreen} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={CatalogueScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(),
  );
  // Home is the only route, so there is nothing to go back to and the button offers a retry
  // instead.
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('cleaning')).toBeVisible();
});

it('shows a back button on a failed screen that has no header', async () => {
  await openApp();
  await open('Payment');
  expect(await screen.findByRole('alert')).toBeVisible();
  // Payment has a header, so the failed screen leaves out its own button.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();

  await open('Recap');
  await fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  // Recap was opened on top of Payment, so one step back ends there and not on the tabs.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Payment');
});
