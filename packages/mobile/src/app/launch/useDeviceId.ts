import { errorNotifier } from '@tolvik/common/errorNotifier';
import { uuid } from 'expo';
import { useEffect, useState } from 'react';
import { toError } from '@/data/http/errors';
import { getStoredUuid } from '@/data/storage/deviceId';
import { dropTokenOfFormerInstall } from '@/data/storage/token';

/** None of these may keep the app shut: what fails is reported, and the launch goes on. */
const attempt = async <Result>(step: () => Result | Promise<Result>) => {
  try {
    return await step();
  } catch (error) {
    errorNotifier.notify(toError(error));
    return undefined;
  }
};

/** Starts the outside services, then gives the id of this phone, which they and every screen wait for. */
export const useDeviceId = () => {
  const [deviceId, setDeviceId] = useState<string>();

  useEffect(() => {
    const start = async () => {
      await attempt(dropTokenOfFormerInstall);
      const id = (await attempt(getStoredUuid)) ?? uuid.v4();
      setDeviceId(id);
    };
    start();
  }, []);

  return deviceId;
};
