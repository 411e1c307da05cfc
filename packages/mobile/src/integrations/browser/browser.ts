import { Linking } from 'react-native';

/** Leaves the app: a web page opens in the browser, a store page in the store, a phone number in the dialler. */
export const browser = {
  open: async (address: string) => {
    await Linking.openURL(address);
  },
};
