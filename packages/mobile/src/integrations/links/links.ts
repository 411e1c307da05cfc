import { Linking } from 'react-native';
import { isWebPage } from '@/integrations/browser/openAddress';

/**
 * The universal links (iOS) and app links (Android) that open the app. Ignores URLs with the app's own scheme: they return
 * from a login or a payment, and the SDKs of these services handle them.
 */
export const links = {
  /** The link that launched the app. */
  getOpeningLink: async () => {
    const address = await Linking.getInitialURL();
    return isWebPage(address) ? address : undefined;
  },
  /** Links that arrive while the app runs. Returns a function that removes the listener. */
  onLink: (listener: (address: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isWebPage(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
