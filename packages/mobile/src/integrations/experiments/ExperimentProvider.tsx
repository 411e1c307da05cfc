import { getCurrentCountry } from '@tolvik/common/country';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import type { ExperimentClient } from '@/integrations/experiments/experiments';
import { tryOrReport } from '@/integrations/tryOrReport';
import { ExperimentContext } from './ExperimentContext';

type ExperimentProviderProps = {
  experimentClient: ExperimentClient;
  deviceId: string;
  /** In milliseconds. 0 disables polling. */
  pollingInterval: number;
  children: ReactNode;
};

/** Fetches the experiment variants of this device, or those of the customer after the sign-in. */
export function ExperimentProvider({
  experimentClient,
  deviceId,
  pollingInterval,
  children,
}: ExperimentProviderProps) {
  const [userId, setUserId] = useState<string>();
  const [countryCode, setCountryCode] = useState<string>();
  const device = useMemo(() => ({ id: deviceId, country: getCurrentCountry() }), [deviceId]);

  const user = useMemo(
    () => ({
      device_id: device.id,
      user_id: userId,
      user_properties: { country_code: countryCode ?? device.country },
    }),
    [device, userId, countryCode],
  );

  const refetch = useCallback(() => {
    tryOrReport(() => experimentClient.fetch(user));
  }, [experimentClient, user]);

  useEffect(() => {
    refetch();
    tryOrReport(() => experimentClient.start(user));
    const polling = pollingInterval > 0 ? setInterval(refetch, pollingInterval) : undefined;
    return () => {
      // The next customer must not see the variants of this one.
      tryOrReport(() => experimentClient.clear());
      clearInterval(polling);
    };
  }, [experimentClient, user, refetch, pollingInterval]);

  const experiments = useMemo(
    () => ({
      experimentClient,
      loginExperimentUser: (id: string, country: string) => {
        setUserId(id);
        setCountryCode(country);
      },
      logoutExperimentUser: () => {
        tryOrReport(() => experimentClient.clear());
        setUserId(undefined);
        setCountryCode(undefined);
      },
      refetch,
    }),
    [experimentClient, refetch],
  );

  return <ExperimentContext value={experiments}>{children}</ExperimentContext>;
}
