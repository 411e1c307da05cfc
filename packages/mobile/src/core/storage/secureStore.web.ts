import AsyncStorage from '@react-native-async-storage/async-storage';

/** Browsers have no keychain, so this uses the page's normal storage. */
export const secureStore = {
  survivesUninstall: false,
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
