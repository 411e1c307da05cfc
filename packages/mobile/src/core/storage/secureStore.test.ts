import * as SecureStore from 'expo-secure-store';
import { secureStore } from './secureStore';

jest.mock('expo-secure-store', () => ({ AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1, setItemAsync: jest.fn() }));

it('stores items so that a locked phone can read them, but backups do not contain them', async () => {
  await secureStore.setItem('key', 'value');
  expect(SecureStore.setItemAsync).toHaveBeenCalledWith('key', 'value', {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
});
