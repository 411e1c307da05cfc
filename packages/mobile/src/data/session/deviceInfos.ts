import { Platform } from 'react-native';
import { appVersion, deviceModel, deviceOsVersion } from '@/data/config/device';
import { user } from '@/data/endpoints/user';

let registeredId: string | null = null;

/** The push subscription under which the marketplace last heard of this phone. */
export const getRegisteredSubscriptionId = () => registeredId;

/** The marketplace sends a customer's pushes to the subscription that it got last. */
export const updateDeviceInfosAndOneSignalIdForUser = (subscriptionId?: string | null) => {
  registeredId = subscriptionId ?? null;
  return user.update({
    one_signal_user_id: registeredId,
    app_version: appVersion,
    device_os: Platform.OS,
    device_os_version: deviceOsVersion,
    device_model: deviceModel,
  });
};
