import { Linking } from 'react-native';

/** Addresses of the app's own scheme end a login or a payment elsewhere: the services' SDKs take care of them. */
const isWebAddress = (address?: string | null): address is string => /^https?:/i.test(address ?? '');

/** The universal links (iOS) and app links (Android) that lead into the app. */
export const links = {
  /** The link that opened the app, if one did. */
  getOpeningLink: async () => {
    const address = await Linking.getInitialURL();
    return isWebAddress(address) ? address : undefined;
  },
  /** Links that arrive while the app runs. Gives the function that stops listening. */
  onLink: (listener: (address: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isWebAddress(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
