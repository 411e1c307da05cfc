import * as SecureStore from 'expo-secure-store';

/** iOS can start the app in the background while the phone is locked. The token must be readable then. */
const READABLE_WHEN_LOCKED = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Encrypted storage: the keychain on iOS. */
export const secureStore = {
  /** On iOS, the keychain keeps its data when the app is removed. */
  survivesUninstall: true,
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value, READABLE_WHEN_LOCKED),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
