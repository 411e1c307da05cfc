import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook, waitFor } from '@testing-library/react-native';
import { UUID } from '@/core/storage/keys';
import { secureStore } from '@/core/storage/secureStore';
import { readStoredToken, storeToken } from '@/core/storage/token';
import { useInitServices } from './useInitServices';

it.each([
  ['deletes the token of an earlier installation, which iOS keeps when the app is removed', null, null],
  ['keeps the token of the current installation', 'this-phone', 'a token'],
])('%s', async (_, deviceId, token) => {
  jest.replaceProperty(secureStore, 'survivesUninstall', true);
  if (deviceId) await AsyncStorage.setItem(UUID, deviceId);
  await storeToken('a token');
  const { result } = await renderHook(useInitServices);
  await waitFor(() => expect(result.current).toBeDefined());
  expect(await readStoredToken()).toBe(token);
});
