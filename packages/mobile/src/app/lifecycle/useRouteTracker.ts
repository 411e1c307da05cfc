import { useEffect, useEffectEvent, useRef } from 'react';
import { toError } from '@/core/http/errors';
import { navigationRef } from '@/navigation/navigationRef';

/** Calls `onRouteChange` each time another route comes to the front. */
export const useRouteTracker = (
  onRouteChange: (routeName: string) => Promise<void>,
  onError: (error: Error) => void,
) => {
  const lastRoute = useRef<string>(undefined);

  const onStateChange = useEffectEvent(() => {
    const routeName = navigationRef.getCurrentRoute()?.name;
    if (!routeName || routeName === lastRoute.current) return;
    lastRoute.current = routeName;
    onRouteChange(routeName).catch((error) => onError(toError(error)));
  });

  useEffect(() => navigationRef.addListener('state', () => onStateChange()), []);
};
