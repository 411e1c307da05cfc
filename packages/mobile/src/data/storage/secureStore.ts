import * as SecureStore from 'expo-secure-store';

/** The phone's keychain. */
export const secureStore = {
  /** On iOS it stays when the app is removed, unlike the rest of the storage. */
  outlivesApp: true,
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
