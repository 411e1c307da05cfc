import { Share } from 'react-native';

/** Offers a text to the customer's other apps. */
export const share = {
  text: async (message: string) => {
    await Share.share({ message });
  },
};
