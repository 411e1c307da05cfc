import { errorNotifier } from '@tolvik/common/errorNotifier';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { toError } from '@/core/http/errors';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import type { RootState } from '@/data/store/store';
import { trackScreenView, tunnelScreenShown } from '@/integrations/tracking/screens';
import { navigationRef } from '@/navigation/navigationRef';
import { isBookingFunnelScreen } from '@/navigation/screens';

/** Tracks a screen view, and a second event if the screen is a step of a new booking. */
export const trackRoute = async (routeName: string, state: RootState) => {
  const { universe, mode, cleaningPrestation } = state.basket;
  const isFunnelStep = isBookingFunnelScreen(routeName);
  await trackScreenView({
    currentScreen: routeName,
    universeReference: isFunnelStep ? universe : undefined,
    mode,
    user: getCurrentUser(state),
    cleaningPrestation,
  });
  if (isFunnelStep && mode === 'creation') await tunnelScreenShown(routeName, universe);
};

/** Tracks each route that comes to the front. */
export const useRouteTracker = () => {
  const store = useStore<RootState>();
  const lastRoute = useRef<string>(undefined);

  const onStateChange = useEffectEvent(() => {
    const routeName = navigationRef.getCurrentRoute()?.name;
    if (!routeName || routeName === lastRoute.current) return;
    lastRoute.current = routeName;
    trackRoute(routeName, store.getState()).catch((error) => errorNotifier.notify(toError(error)));
  });

  useEffect(() => navigationRef.addListener('state', () => onStateChange()), []);
};
