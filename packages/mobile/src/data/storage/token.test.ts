import AsyncStorage from '@react-native-async-storage/async-storage';
import { TOLVIK_TOKEN, UUID } from './keys';
import { deleteTokenOfPreviousInstall, readStoredToken } from './token';

/** Browsers keep both in one place; a phone does not. */
const mockKeychain = new Map<string, string>();
const mockLock = { isLocked: false };

jest.mock('@/data/storage/secureStore', () => ({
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

it('moves the token of an earlier version into the keychain, as soon as that takes it', async () => {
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
  ['drops the token that outlived the app', null, null],
  ['keeps the token between two launches', 'this-phone', 'a token'],
])('%s', async (_, deviceId, expected) => {
  if (deviceId) await AsyncStorage.setItem(UUID, deviceId);
  mockKeychain.set(TOLVIK_TOKEN, 'a token');
  await deleteTokenOfPreviousInstall();
  expect(await readStoredToken()).toBe(expected);
});
