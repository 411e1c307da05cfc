import { Linking } from 'react-native';

/**
 * Opens an address outside the app: a web page in the browser, a store page in the store, a phone number in the
 * dialler.
 */
export const browser = {
  open: async (address: string) => {
    await Linking.openURL(address);
  },
};
