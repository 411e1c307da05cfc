import * as SecureStore from 'expo-secure-store';

/** The phone's keychain. It outlives the app on iOS, unlike the rest of the storage. */
export const secureStore = {
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
