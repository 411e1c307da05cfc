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
  /** The token that identifies this device for push messages. */
  getMessagingToken: () => getToken(getMessaging()),
  /** The push token from Apple. Null until Apple has sent it, and always null on Android. */
  getApplePushToken: () => getAPNSToken(getMessaging()).catch(() => null),
};
