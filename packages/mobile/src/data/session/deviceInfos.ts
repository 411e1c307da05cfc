import { Platform } from 'react-native';
import { appVersion } from '@/data/config/device';
import { deviceModel, deviceOsVersion } from '@/data/config/deviceModel';
import { user } from '@/data/endpoints/user';

const describePhone = (subscriptionId: string | null) => ({
  one_signal_user_id: subscriptionId,
  app_version: appVersion,
  device_os: Platform.OS,
  device_os_version: deviceOsVersion,
  device_model: deviceModel,
});

let registeredId: string | null = null;

/** The push subscription under which the marketplace last heard of this phone. Whoever leaves takes it along. */
export const takeRegisteredSubscriptionId = () => {
  const id = registeredId;
  registeredId = null;
  return id;
};

/** The marketplace sends a customer's pushes to the subscription that it got last. */
export const updateDeviceInfosAndOneSignalIdForUser = (subscriptionId?: string | null) => {
  registeredId = subscriptionId ?? null;
  return user.update(describePhone(registeredId));
};

/** For a customer who has left the app. */
export const unsubscribeFromPushes = (previousToken: string) =>
  user.update(describePhone(null), previousToken);
