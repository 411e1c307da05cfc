import * as SecureStore from 'expo-secure-store';

/** An app that iOS starts in the background, while the phone is locked, must find its customer too. */
const READABLE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The phone's keychain. */
export const secureStore = {
  /** On iOS it stays when the app is removed, unlike the rest of the storage. */
  survivesUninstall: true,
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value, READABLE),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
