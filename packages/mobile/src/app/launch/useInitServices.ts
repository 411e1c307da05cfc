import { uuid } from 'expo';
import { useLayoutEffect, useState } from 'react';
import { buildConfig } from '@/core/config/buildConfig';
import { getStoredUuid } from '@/core/storage/deviceId';
import { deleteTokenOfPreviousInstall } from '@/core/storage/token';
import { preloadCountry } from '@/data/session/country';
import { setIpApiKey } from '@/integrations/geolocation/geolocation';
import { initPushNotifications } from '@/integrations/push/pushService';
import { initTracking } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';

/** Starts the outside services. Returns the device id, or `undefined` until it is known: no screen renders before. */
export const useInitServices = () => {
  const [deviceId, setDeviceId] = useState<string>();

  // A layout effect, so that the services start before the first paint.
  useLayoutEffect(() => {
    const start = async () => {
      setIpApiKey(buildConfig.IP_API_KEY);
      preloadCountry();
      initPushNotifications(buildConfig.ONESIGNAL_APP_ID);
      await tryOrReport(deleteTokenOfPreviousInstall);
      // If the storage fails, a temporary id lets the app open anyway.
      const id = (await tryOrReport(getStoredUuid)) ?? uuid.v4();
      initTracking(id);
      setDeviceId(id);
    };
    start();
  }, []);

  return deviceId;
};
