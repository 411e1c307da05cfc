import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook, waitFor } from '@testing-library/react-native';
import { USER_COUNTRY } from '@/core/storage/keys';
import { secureStore } from '@/core/storage/secureStore';
import { readStoredToken, storeToken } from '@/core/storage/token';
import { useInitServices } from './useInitServices';

it('deletes the token of an earlier installation, which iOS keeps when the app is removed', async () => {
  jest.replaceProperty(secureStore, 'survivesUninstall', true);
  await AsyncStorage.setItem(USER_COUNTRY, 'FR');
  await storeToken('a token');
  const { result } = await renderHook(useInitServices);
  await waitFor(() => expect(result.current).toBeDefined());
  expect(await readStoredToken()).toBeNull();
});
