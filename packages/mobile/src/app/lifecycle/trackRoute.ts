import { getCurrentUser } from '@/data/store/slices/users/selectors';
import type { RootState } from '@/data/store/store';
import { trackScreenView, tunnelScreenShown } from '@/integrations/tracking/screens';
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
