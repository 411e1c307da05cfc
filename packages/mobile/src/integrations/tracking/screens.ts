import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { capitalize } from '@tolvik/common/format/capitalize';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { AF_SCREEN, getUniverseTrackingName, logAppsflyerEvent } from './attributionEvents';
import { getMembershipProperties } from './events/membership';
import { gaScreenTracker, gaTrackEvent } from './firebaseEvents';
import { logAmplitudeEvent, screenName } from './productAnalytics';

type ScreenView = {
  /** The name of the route. */
  currentScreen: string;
  user?: Pick<CustomerIdentity, 'public_id' | 'membership'> | null;
  mode?: BasketMode;
  universeReference?: string;
  cleaningPrestation?: { reference: string } | null;
};

export const trackScreenView = async ({
  currentScreen,
  user,
  mode,
  universeReference,
  cleaningPrestation,
}: ScreenView) => {
  const screen = screenName(currentScreen);
  gaScreenTracker(screen);
  logAmplitudeEvent({
    eventType: 'ScreenView',
    userPublicId: user?.public_id,
    universeReference,
    screen: currentScreen,
    mode,
    additionalData: {
      ...getMembershipProperties(user),
      service: isCleaningReference(universeReference) ? cleaningPrestation?.reference : undefined,
    },
  });
  await logAppsflyerEvent(AF_SCREEN + screen.toLowerCase());
};

/** Tracks a step of a new booking. */
export const tunnelScreenShown = async (routeName: string, universeReference?: string | null) => {
  if (!universeReference) return;
  const screen = screenName(routeName);
  const universe = getUniverseTrackingName(universeReference);
  gaTrackEvent(`Screen_${screen}_${capitalize(universe)}`);
  await logAppsflyerEvent(`${AF_SCREEN}${screen.toLowerCase()}_${universe}`);
};
