import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { useLinks } from './useLinks';

// The module for phones instead of its stand-in.
jest.mock('@/integrations/links/links', () => jest.requireActual('../../integrations/links/links'));

it('opens links that arrive while the app runs, but ignores the return from the app of a bank', async () => {
  const openScreen = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  const listen = jest.spyOn(Linking, 'addEventListener');
  await renderHook(() => useLinks({ isSignedIn: true, hasLaunched: true }));
  const receive = (url: string) => act(() => listen.mock.lastCall?.[1]({ url }));
  await receive('tolvik://safepay');
  expect(openScreen).not.toHaveBeenCalled();
  await receive('https://www.tolvik.example/espace-client/parrainage');
  expect(openScreen).toHaveBeenCalledTimes(1);
});
