import { OneSignal } from 'react-native-onesignal';
import { push } from './push';

jest.mock('react-native-onesignal', () => ({
  LogLevel: {},
  OneSignal: {
    initialize: jest.fn(),
    Debug: { setLogLevel: jest.fn() },
    Notifications: {
      addEventListener: jest.fn(),
      removeEventListener: jest.fn(),
      getPermissionAsync: jest.fn(),
      requestPermission: jest.fn(),
    },
    User: { pushSubscription: { getIdAsync: jest.fn() } },
  },
}));

const notifications = jest.mocked(OneSignal.Notifications);

/** The listener that is registered for the event. */
const getListener = (event: string) => {
  const calls = notifications.addEventListener.mock.calls as unknown as [string, (event: unknown) => void][];
  const [, listener] = calls.findLast(([name]) => name === event) ?? [];
  if (!listener) throw new Error(`No listener for ${event}`);
  return listener;
};

it('returns the permission synchronously, also after a change in the system settings', async () => {
  notifications.getPermissionAsync.mockResolvedValueOnce(true);
  push.start('app');
  expect(push.hasPermission()).toBe(false);
  await Promise.resolve();
  expect(push.hasPermission()).toBe(true);
  getListener('permissionChange')(false);
  expect(push.hasPermission()).toBe(false);

  notifications.requestPermission.mockResolvedValueOnce(true);
  expect(await push.requestPermission(true)).toBe(true);
  expect(notifications.requestPermission).toHaveBeenCalledWith(true);
  expect(push.hasPermission()).toBe(true);
});

it('returns no subscription id until the service has created one', async () => {
  const getId = jest.mocked(OneSignal.User.pushSubscription.getIdAsync);
  getId.mockResolvedValueOnce(null).mockResolvedValueOnce('subscription');
  expect([await push.getSubscriptionId(), await push.getSubscriptionId()]).toEqual([
    undefined,
    'subscription',
  ]);
});

it.each([
  ['foregroundWillDisplay', push.onShown, (message: object) => ({ getNotification: () => message })],
  ['click', push.onTapped, (message: object) => ({ notification: message })],
] as const)('passes pushes (%s) to the listener until it is removed', (event, listen, wrap) => {
  const message = { additionalData: { type: 'order', event: 'confirmed', id: 'order_1' } };
  const listener = jest.fn();
  const stop = listen(listener);
  const registered = getListener(event);
  registered(wrap(message));
  expect(listener).toHaveBeenCalledWith(message);
  stop();
  expect(notifications.removeEventListener).toHaveBeenCalledWith(event, registered);
});
