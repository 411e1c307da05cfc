import { getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from '@/data/config/buildConfig';
import { isIOS } from '@/data/config/device';
import { release } from '@/data/config/release';
import { analytics } from '@/integrations/analytics/analytics';
import { attempt } from '@/integrations/attempt';
import { attribution } from '@/integrations/attribution/attribution';
import type { Customer } from '@/integrations/customer';
import { facebook } from '@/integrations/facebook/facebook';
import { firebase } from '@/integrations/firebase/firebase';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';

export const initTracking = (deviceId: string) => {
  attempt(() =>
    attribution.start({
      devKey: buildConfig.APPSFLYER_DEV_KEY,
      appId: isIOS() ? buildConfig.APPLE_STORE_CUSTOMER_APP_ID : '',
    }),
  );
  attempt(() => analytics.start(buildConfig.AMPLITUDE_API_KEY));
  attempt(() => analytics.setDeviceId(deviceId));
  attempt(() => analytics.setUserProperties({ app_version: release }));
};

export const setUserProperties = (user: Pick<Customer, 'public_id' | 'email'>) => {
  attempt(() => attribution.setUserEmails([user.email]));
  attempt(() => analytics.setUserId(user.public_id));
  attempt(() => analytics.setUserProperties({ country_code: getCurrentCountry() }));
};

/** The phone stays the same one after its customer has left. */
export const signout = async () => {
  const deviceId = await attempt(analytics.getDeviceId);
  await attempt(analytics.reset);
  if (deviceId) await attempt(() => analytics.setDeviceId(deviceId));
};

const askTrackingStatus = async () => {
  const status = await trackingTransparency.getStatus();
  return status === 'not-determined' ? trackingTransparency.request() : status;
};

/** Applies what the customer answered to the system's tracking question, and asks it if nobody has. */
export const checkTrackingStatus = async () => {
  const status = await attempt(askTrackingStatus);
  if (!status) return;
  const isAllowed = status === 'authorized' || status === 'unavailable';
  await attempt(() => firebase.setCollectionEnabled(isAllowed));
  await attempt(() => facebook.setAdvertiserTrackingEnabled(isAllowed));
};
