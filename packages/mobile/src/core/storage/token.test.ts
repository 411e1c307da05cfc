import AsyncStorage from '@react-native-async-storage/async-storage';
import { TOLVIK_TOKEN, UUID } from './keys';
import { deleteTokenOfPreviousInstall, readStoredToken } from './token';

/** Phones have a separate keychain, unlike browsers. */
const mockKeychain = new Map<string, string>();
const mockLock = { isLocked: false };

jest.mock('@/core/storage/secureStore', () => ({
  secureStore: {
    survivesUninstall: true,
    getItem: async (key: string) => mockKeychain.get(key) ?? null,
    setItem: async (key: string, value: string) => {
      if (mockLock.isLocked) throw new Error('locked');
      mockKeychain.set(key, value);
    },
    removeItem: async (key: string) => {
      mockKeychain.delete(key);
    },
  },
}));

beforeEach(async () => {
  mockKeychain.clear();
  mockLock.isLocked = false;
  await AsyncStorage.clear();
});

it('moves the token of an earlier version to the keychain, and retries after a failure', async () => {
  await AsyncStorage.setItem(TOLVIK_TOKEN, 'a token');
  mockLock.isLocked = true;
  expect(await readStoredToken()).toBe('a token');
  expect(await AsyncStorage.getItem(TOLVIK_TOKEN)).toBe('a token');

  mockLock.isLocked = false;
  expect(await readStoredToken()).toBe('a token');
  expect(await AsyncStorage.getItem(TOLVIK_TOKEN)).toBeNull();
  expect(await readStoredToken()).toBe('a token');
});

it.each([
  ['deletes the token of an earlier installation', null, null],
  ['keeps the token of the current installation', 'this-phone', 'a token'],
])('%s', async (_, deviceId, expected) => {
  if (deviceId) await AsyncStorage.setItem(UUID, deviceId);
  mockKeychain.set(TOLVIK_TOKEN, 'a token');
  await deleteTokenOfPreviousInstall();
  expect(await readStoredToken()).toBe(expected);
});
