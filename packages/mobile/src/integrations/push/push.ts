import {
  LogLevel,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from 'react-native-onesignal';
import { isDev } from '@/core/config/environment';

/** A received push notification. Its data comes from outside and is not validated. */
export type PushNotification = { additionalData?: object };
type PushListener = (notification: PushNotification) => void;

let isPermitted = false;
const setPermitted = (permitted: boolean) => {
  isPermitted = permitted;
};

export const push = {
  start: (appId: string) => {
    OneSignal.initialize(appId);
    if (isDev()) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.Notifications.addEventListener('permissionChange', setPermitted);
    OneSignal.Notifications.getPermissionAsync().then(setPermitted, () => {});
  },
  logIn: (externalId: string) => OneSignal.login(externalId),
  addEmail: (email: string) => OneSignal.User.addEmail(email),
  logOut: () => OneSignal.logout(),
  getSubscriptionId: async () => (await OneSignal.User.pushSubscription.getIdAsync()) ?? undefined,
  isOptedIn: () => OneSignal.User.pushSubscription.getOptedInAsync(),
  hasPermission: () => isPermitted,
  canRequestPermission: () => OneSignal.Notifications.canRequestPermission(),
  /**
   * The system shows its dialog only once. After a refusal, `fallbackToSettings` offers to open the system settings.
   */
  requestPermission: async (fallbackToSettings: boolean) => {
    setPermitted(await OneSignal.Notifications.requestPermission(fallbackToSettings));
    return isPermitted;
  },
  addTrigger: (key: string, value: string) => OneSignal.InAppMessages.addTrigger(key, value),
  /** For pushes that arrive while the app is open. Returns a function that removes the listener. */
  onShown: (listener: PushListener) => {
    const onWillDisplay = (event: NotificationWillDisplayEvent) => listener(event.getNotification());
    OneSignal.Notifications.addEventListener('foregroundWillDisplay', onWillDisplay);
    return () => OneSignal.Notifications.removeEventListener('foregroundWillDisplay', onWillDisplay);
  },
  onTapped: (listener: PushListener) => {
    const onClick = (event: NotificationClickEvent) => listener(event.notification);
    OneSignal.Notifications.addEventListener('click', onClick);
    return () => OneSignal.Notifications.removeEventListener('click', onClick);
  },
};
