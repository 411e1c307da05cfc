import {
  getAnalytics,
  logEvent,
  logScreenView,
  setAnalyticsCollectionEnabled,
} from '@react-native-firebase/analytics';
import { getAPNSToken, getMessaging, getToken } from '@react-native-firebase/messaging';

export const firebase = {
  logEvent: (name: string, params: Record<string, unknown>) => logEvent(getAnalytics(), name, params),
  logScreenView: (screen: string) =>
    logScreenView(getAnalytics(), { screen_name: screen, screen_class: screen }),
  setCollectionEnabled: (enabled: boolean) => setAnalyticsCollectionEnabled(getAnalytics(), enabled),
  /** The address of this phone for push messages. */
  getMessagingToken: () => getToken(getMessaging()),
  /** The one that Apple knows. Not there yet while the phone asks Apple for it, and never on Android. */
  getApplePushToken: () => getAPNSToken(getMessaging()).catch(() => null),
};
