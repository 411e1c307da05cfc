import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Text } from 'react-native';
import { NOOP } from '@/core/config/noop';
import { clearCustomerQueries } from '@/data/queries/clearCustomerQueries';
import { followThunk } from '@/data/queries/followThunk';
import { type ChangeName, IN_BACKGROUND, queryClient } from '@/data/queries/queryClient';
import { toErrorPayload } from '@/data/store/conventions/apiCall';
import { withProviders } from '@/testing/withProviders';
import { Alert } from '@/ui/alerts/Alert';
import { ToastContextProvider } from './ToastContextProvider';

setI18nConfig({ translations: mobile, locale: 'en' });

const OFFLINE = 'No network';

type Meta = { change?: ChangeName } | typeof IN_BACKGROUND;

/** Starts a change whose response is still missing. Returns a function that makes it fail. */
const send: Record<string, () => () => void> = {};

function Change({ name, meta }: { name: string; meta: Meta }) {
  const { mutate, error } = useMutation({ mutationFn: (response: Promise<void>) => response, meta });
  send[name] = () => {
    const { promise, reject } = Promise.withResolvers<void>();
    mutate(promise);
    return () => reject(new Error(OFFLINE));
  };
  return error ? <Alert type="error" content={error} /> : null;
}

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<{ Booking: undefined; Home: undefined }>();

const open = (bookingMeta: Meta = { change: 'cancellation' }) =>
  render(
    <ToastContextProvider>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator screenOptions={{ lazy: false }}>
          <Tabs.Screen name="Booking">{() => <Change name="booking" meta={bookingMeta} />}</Tabs.Screen>
          <Tabs.Screen name="Home">{() => <Change name="home" meta={{ change: 'tip' }} />}</Tabs.Screen>
        </Tabs.Navigator>
        <Text>The app</Text>
      </NavigationContainer>
    </ToastContextProvider>,
    withProviders(),
  );

const start = async (name: string) => {
  let fail = () => {};
  await act(() => {
    fail = send[name]?.() ?? fail;
  });
  return fail;
};
const leave = () => act(() => navigation.navigate('Home'));
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each<[string, Meta, string | null]>([
  ['names the change', { change: 'cancellation' }, 'Error whilst cancelling your booking'],
  ['also appears for a change without a name', {}, 'Error whilst saving your change'],
  ['does not appear for a request in the background', IN_BACKGROUND, null],
])('after the customer has left the screen, the toast %s', async (_, meta, title) => {
  await open(meta);
  const fail = await start('booking');
  await leave();
  fail();
  await wait();
  if (title) expect(screen.getByText(title)).toBeOnTheScreen();
  else expect(screen.queryByText(/^Error whilst/)).toBeNull();
});

it('shows no toast for an error that is on screen, only for the one that fails with it elsewhere', async () => {
  await open();
  const failures = [await start('booking')];
  await leave();
  failures.push(await start('home'));
  for (const fail of failures) fail();
  await wait();
  expect(screen.getByText('Error whilst cancelling your booking')).toBeOnTheScreen();
  expect(screen.queryByText('Error whilst sending your tip')).toBeNull();
});

it.each([
  ['keeps the toast when another booking is cancelled', 'order_2', 1],
  ['removes the toast when the same booking is cancelled again, for another reason', 'order_1', 0],
])('%s', async (_, publicId, toasts) => {
  await render(<ToastContextProvider>{null}</ToastContextProvider>);
  const cancel = (variables: object, response: Promise<void>) =>
    act(() => {
      const options = { mutationFn: () => response, meta: { change: 'cancellation' as const } };
      queryClient.getMutationCache().build(queryClient, options).execute(variables).catch(NOOP);
    });
  await cancel({ publicId: 'order_1', reason: 'ill' }, Promise.reject(new Error(OFFLINE)));
  await wait();
  expect(screen.getByText(OFFLINE)).toBeOnTheScreen();

  await cancel({ publicId, reason: 'duplicate' }, Promise.resolve());
  expect(screen.queryAllByText(OFFLINE)).toHaveLength(toasts);
});

it('shows nothing to the next customer', async () => {
  await open();
  const fail = await start('booking');
  await leave();
  clearCustomerQueries();
  fail();
  await wait();
  expect(screen.queryByText(/^Error whilst/)).toBeNull();
});

it('shows the failure of a change that the store sends', async () => {
  await open();
  const failure = { type: 'USER_UPDATE_ERROR', payload: toErrorPayload(new Error(OFFLINE)) };
  await act(() => followThunk('profile', Promise.resolve(failure)));
  await wait();
  expect(screen.getByText('Error whilst saving your personal information')).toBeOnTheScreen();
  expect(screen.getByText(OFFLINE)).toBeOnTheScreen();
});
