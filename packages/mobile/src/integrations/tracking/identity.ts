import { getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from '@/core/config/buildConfig';
import { isIOS } from '@/core/config/device';
import { release } from '@/core/config/release';
import { analytics } from '@/integrations/analytics/analytics';
import { attribution } from '@/integrations/attribution/attribution';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { facebook } from '@/integrations/facebook/facebook';
import { firebase } from '@/integrations/firebase/firebase';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';
import { tryOrReport } from '@/integrations/tryOrReport';

export const initTracking = (deviceId: string) => {
  tryOrReport(() =>
    attribution.start({
      devKey: buildConfig.APPSFLYER_DEV_KEY,
      appId: isIOS() ? buildConfig.APPLE_STORE_CUSTOMER_APP_ID : '',
    }),
  );
  tryOrReport(() => analytics.start(buildConfig.AMPLITUDE_API_KEY));
  tryOrReport(() => analytics.setDeviceId(deviceId));
  tryOrReport(() => analytics.setUserProperties({ app_version: release }));
};

export const setUserProperties = (user: Pick<CustomerIdentity, 'public_id' | 'email'>) => {
  tryOrReport(() => attribution.setUserEmails([user.email]));
  tryOrReport(() => analytics.setUserId(user.public_id));
  tryOrReport(() => analytics.setUserProperties({ country_code: getCurrentCountry() }));
};

/** Keeps the device id, which `reset` would delete with the customer's data. */
export const signout = async () => {
  const deviceId = await tryOrReport(analytics.getDeviceId);
  await tryOrReport(analytics.reset);
  if (deviceId) await tryOrReport(() => analytics.setDeviceId(deviceId));
};

const askTrackingStatus = async () => {
  const status = await trackingTransparency.getStatus();
  return status === 'not-determined' ? trackingTransparency.request() : status;
};

/**
 * Applies the system's tracking permission to the services. Requests the permission if the customer was never asked.
 */
export const checkTrackingStatus = async () => {
  const status = await tryOrReport(askTrackingStatus);
  if (!status) return;
  const isAllowed = status === 'authorized' || status === 'unavailable';
  await tryOrReport(() => firebase.setCollectionEnabled(isAllowed));
  await tryOrReport(() => facebook.setAdvertiserTrackingEnabled(isAllowed));
};
