import AsyncStorage from '@react-native-async-storage/async-storage';
import { Linking } from 'react-native';
import { FOLLOWED_LINK } from '@/core/storage/keys';
import { isWebPage } from '@/integrations/browser/openAddress';

/** Whether a link waits for the end of the launch, or for the sign-in. */
let isPending = false;

/**
 * The universal links (iOS) and app links (Android) that open the app. Ignores URLs with the app's own scheme: they return
 * from a login or a payment, and the SDKs of these services handle them.
 */
export const links = {
  /** The link that launched the app, unless it was already followed before an update restarted the app. */
  getOpeningLink: async () => {
    const address = await Linking.getInitialURL();
    const followed = await AsyncStorage.getItem(FOLLOWED_LINK);
    if (followed) await AsyncStorage.removeItem(FOLLOWED_LINK);
    if (!isWebPage(address) || address === followed) return undefined;
    isPending = true;
    return address;
  },
  /** Links that arrive while the app runs. Returns a function that removes the listener. */
  onLink: (listener: (address: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isWebPage(url)) return;
      isPending = true;
      listener(url);
    });
    return () => subscription.remove();
  },
  /** Call this when the app opens the screen of a link. */
  markFollowed: () => {
    isPending = false;
  },
  /**
   * Restarts the app with an update. The system then returns the same opening link again, so remember that it was
   * followed. If the restart fails, forget this: the customer may tap the same link later.
   */
  restartApp: async (restart: () => Promise<void>) => {
    const address = await Linking.getInitialURL();
    if (address && !isPending) await AsyncStorage.setItem(FOLLOWED_LINK, address);
    try {
      await restart();
    } catch (error) {
      await AsyncStorage.removeItem(FOLLOWED_LINK);
      throw error;
    }
  },
};
