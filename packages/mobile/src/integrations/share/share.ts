import { Share } from 'react-native';

/** Opens the system's share sheet. */
export const share = {
  text: async (message: string) => {
    await Share.share({ message });
  },
};
