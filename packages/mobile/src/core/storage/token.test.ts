import AsyncStorage from '@react-native-async-storage/async-storage';
import { UUID } from './keys';
import { deleteTokenOfPreviousInstall, readStoredToken, storeToken } from './token';

/** Phones have a separate keychain, unlike browsers. */
const mockKeychain = new Map<string, string>();

jest.mock('@/core/storage/secureStore', () => ({
  secureStore: {
    survivesUninstall: true,
    getItem: async (key: string) => mockKeychain.get(key) ?? null,
    setItem: async (key: string, value: string) => mockKeychain.set(key, value),
    removeItem: async (key: string) => mockKeychain.delete(key),
  },
}));

it.each([
  ['deletes the token of an earlier installation', null, null],
  ['keeps the token of the current installation', 'this-phone', 'a token'],
])('%s', async (_, deviceId, expected) => {
  if (deviceId) await AsyncStorage.setItem(UUID, deviceId);
  await storeToken('a token');
  await deleteTokenOfPreviousInstall();
  expect(await readStoredToken()).toBe(expected);
});
