import { Linking } from 'react-native';

/** The universal links (iOS) and app links (Android) that lead into the app. */
export const links = {
  /** The link that opened the app, if one did. */
  getOpeningLink: async () => (await Linking.getInitialURL()) ?? undefined,
  /** Links that arrive while the app runs. Gives the function that stops listening. */
  onLink: (listener: (address: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
