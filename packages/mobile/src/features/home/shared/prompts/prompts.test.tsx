import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { RATING_REQUEST_DATA } from '@/core/storage/keys';
import { standIns } from '@/integrations/standIns';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { PushPermissionRequest } from './PushPermissionRequest';
import { RatingRequest } from './RatingRequest';
import { usePushPermissionsRequest } from './usePushPermissionsRequest';

const onClose = jest.fn();
const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Looks at the latest logged event only, so events from earlier steps don't matter. Gives
 * undefined if there is none.
 */
const getLastMessengerEvent = () =>
  standIns.calls.findLast(({ operation }) => operation === 'logEvent')?.args[0];

beforeEach(async () => {
  onClose.mockClear();
  window.standInSettings = { push: { requestable: true } };
  await openCamillesPhone();
  // Each sign-in already registers the device for push notifications: wait for that request.
  await waitFor(() => expect(requestsOf('PUT /user')).not.toHaveLength(0));
  // Lets the tests count from zero: a refused permission must lead to no `PUT /user`, and a
  // granted one to exactly one.
  marketplace.requests.length = 0;
});
afterEach(() => {
  window.standInSettings = undefined;
  return closePhone();
});

// Runs before the tests that answer the prompt, because it opens only once on each device.
it('asks for push notifications five seconds after it is enabled', async () => {
  jest.useFakeTimers();
  // The asynchronous variant also lets promises settle, so the permission check that follows the
  // timer can finish before the next assertion.
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const { result, rerender } = await renderHook(usePushPermissionsRequest, {
    initialProps: { isEnabled: false },
  });
  // Passes the whole delay while disabled. If the countdown began on mount, the prompt would
  // already be open at the check after the next 4999 ms.
  await wait(5000);
  await rerender({ isEnabled: true });
  await wait(4999);
  expect(result.current.isPushPermissionRequestModalOpen).toBe(false);
  await wait(1);
  expect(result.current.isPushPermissionRequestModalOpen).toBe(true);
});

describe('the prompt for push notifications', () => {
  const renderPrompt = () => render(<PushPermissionRequest isOpen onClose={onClose} />, withProviders(store));

  it.each([
    ['granted', 'notifications_accepted', 1],
    ['refused', 'notifications_refused', 0],
  ] as const)(
    'tracks a %s permission, and registers the device only if it was granted',
    async (answer, event, subscriptions) => {
      standIns.push.permission(answer);
      await renderPrompt();
      await press(/Activate/);
      await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
      expect(getLastMessengerEvent()).toBe(event);
      expect(requestsOf('PUT /user')).toHaveLength(subscriptions);
    },
  );

  it('closes when the server does not respond, and when the customer presses "Later"', async () => {
    // Drops the request that registers the device, to prove that a failed registration doesn't
    // keep the prompt open.
    marketplace.injectFault('PUT /user', { drop: true });
    await renderPrompt();
    await press(/Activate/);
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    // The prompt is still on screen, because `isOpen` is fixed to true and `onClose` is a mock.
    // The count therefore goes from one to two.
    await press(/Later/);
    expect(onClose).toHaveBeenCalledTimes(2);
    expect(getLastMessengerEvent()).toBe('notifications_refused');
  });
});

it('opens the store for a rating, and remembers that the customer has rated', async () => {
  // Stores an order id first, to check that setting `rated` keeps the other data.
  await AsyncStorage.setItem(RATING_REQUEST_DATA, JSON.stringify({ orderId: 'order_1', rated: false }));
  await render(<RatingRequest isOpen onClose={onClose} />);
  await press(/Our pleasure/);
  // Opening the store is the last step of the handler, so once it is seen, `onClose` must have
  // been called already.
  await waitFor(() => expect(standIns.calls.at(-1)).toMatchObject({ service: 'browser', operation: 'open' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  await expect(AsyncStorage.getItem(RATING_REQUEST_DATA)).resolves.toBe('{"orderId":"order_1","rated":true}');
});
