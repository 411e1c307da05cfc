import { Linking } from 'react-native';

/** URLs with the app's own scheme return from a login or a payment. The SDKs of these services handle them. */
const isWebAddress = (address?: string | null): address is string => /^https?:/i.test(address ?? '');

/** The universal links (iOS) and app links (Android) that open the app. */
export const links = {
  /** The link that launched the app, if there is one. */
  getOpeningLink: async () => {
    const address = await Linking.getInitialURL();
    return isWebAddress(address) ? address : undefined;
  },
  /** Links that arrive while the app runs. Returns a function that removes the listener. */
  onLink: (listener: (address: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isWebAddress(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
