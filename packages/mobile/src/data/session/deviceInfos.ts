import { Platform } from 'react-native';
import { appVersion } from '@/core/config/device';
import { deviceModel, deviceOsVersion } from '@/core/config/deviceModel';
import { user } from '@/data/endpoints/user';

const describePhone = (subscriptionId: string | null) => ({
  one_signal_user_id: subscriptionId,
  app_version: appVersion,
  device_os: Platform.OS,
  device_os_version: deviceOsVersion,
  device_model: deviceModel,
});

let registeredSubscriptionId: string | null = null;

/** Returns the push subscription that was last sent to the server, and clears it for the next customer. */
export const takeRegisteredSubscriptionId = () => {
  const id = registeredSubscriptionId;
  registeredSubscriptionId = null;
  return id;
};

/** The server sends push notifications to the latest subscription that it has received for a customer. */
export const updateDeviceInfosAndOneSignalIdForUser = (subscriptionId?: string | null) => {
  registeredSubscriptionId = subscriptionId ?? null;
  return user.update(describePhone(registeredSubscriptionId));
};

/** For a customer who has just signed out. */
export const unsubscribeFromPushes = (previousToken: string) =>
  user.update(describePhone(null), previousToken);
