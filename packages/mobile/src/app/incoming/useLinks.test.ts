import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { links } from '@/integrations/links/links';
import { navigationRef } from '@/navigation/navigationRef';
import { useLinks } from './useLinks';

// The module for phones instead of its stand-in.
jest.mock('@/integrations/links/links', () => jest.requireActual('../../integrations/links/links'));

const openScreen = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();

beforeEach(() => {
  openScreen.mockClear();
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
  jest
    .spyOn(Linking, 'getInitialURL')
    .mockResolvedValue('https://www.tolvik.example/espace-client/rendez-vous/order_1');
});

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));

/** Launches the app with the link, and returns whether it opened a screen. */
const launch = async ({ isSignedIn = true } = {}) => {
  openScreen.mockClear();
  const { unmount } = await renderHook(() => useLinks({ isSignedIn, hasLaunched: true }));
  await settle();
  await unmount();
  return openScreen.mock.calls.length > 0;
};
const update = () => links.restartApp(async () => {});

it('opens a link again after a sign-in, but not after an update until the customer taps it again', async () => {
  expect(await launch({ isSignedIn: false })).toBe(false);
  await update();
  expect(await launch()).toBe(true);
  await update();
  expect(await launch()).toBe(false);
  await update();
  expect(await launch()).toBe(false);
  expect(await launch()).toBe(true);
});

it('opens the same link at the next launch if an update could not restart the app', async () => {
  expect(await launch()).toBe(true);
  await expect(links.restartApp(() => Promise.reject(new Error('No update')))).rejects.toThrow('No update');
  expect(await launch()).toBe(true);
});

it('opens links that arrive while the app runs, but ignores the return from the app of a bank', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  const listen = jest.spyOn(Linking, 'addEventListener');
  await renderHook(() => useLinks({ isSignedIn: true, hasLaunched: true }));
  const receive = (url: string) => act(() => listen.mock.lastCall?.[1]({ url }));
  await receive('tolvik://safepay');
  expect(openScreen).not.toHaveBeenCalled();
  await receive('https://www.tolvik.example/espace-client/parrainage');
  expect(openScreen).toHaveBeenCalledTimes(1);
});
