import { uuid } from 'expo';
import { useLayoutEffect, useState } from 'react';
import { buildConfig } from '@/data/config/buildConfig';
import { chooseCountryAhead } from '@/data/session/country';
import { getStoredUuid } from '@/data/storage/deviceId';
import { dropTokenOfFormerInstall } from '@/data/storage/token';
import { setIpApiKey } from '@/integrations/geolocation/geolocation';
import { initPushNotifications } from '@/integrations/push/pushService';
import { initTracking } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';

/** Starts the outside services, then gives the id of this phone, which they and every screen wait for. */
export const useInitServices = () => {
  const [deviceId, setDeviceId] = useState<string>();

  // Before the first paint: there is nothing to see yet.
  useLayoutEffect(() => {
    const start = async () => {
      setIpApiKey(buildConfig.IP_API_KEY);
      chooseCountryAhead();
      initPushNotifications(buildConfig.ONESIGNAL_APP_ID);
      await tryOrReport(dropTokenOfFormerInstall);
      // Without storage the phone gets a new id at each launch: better than an app that stays shut.
      const id = (await tryOrReport(getStoredUuid)) ?? uuid.v4();
      initTracking(id);
      setDeviceId(id);
    };
    start();
  }, []);

  return deviceId;
};
