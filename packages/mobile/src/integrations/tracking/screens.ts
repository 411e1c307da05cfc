import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { capitalize } from '@tolvik/common/format/capitalize';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { AF_SCREEN, logAppsflyerEvent } from './attributionEvents';
import { gaScreenTracker, gaTrackEvent } from './firebaseEvents';
import { getMembershipProperties } from './membershipProperties';
import { logAmplitudeEvent } from './productAnalytics';
import { getUniverseTrackingName } from './universeNames';

/** Firebase takes names of 40 letters at most. */
const SHORT_NAMES = new Map([
  ['ChildcareRecurrentAppointmentSchedules', 'RecurrentAptmtSchedules'],
  ['ChildcareSpotAppointment', 'SpotAppointment'],
  ['AppointmentCleaningCalendar', 'AptmtCleaningCalendar'],
]);

/** What a route is called in all that we measure. */
export const screenName = (routeName: string) => SHORT_NAMES.get(routeName) ?? routeName;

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
    screen,
    mode,
    additionalData: {
      ...getMembershipProperties(user),
      service: isCleaningReference(universeReference) ? cleaningPrestation?.reference : undefined,
    },
  });
  await logAppsflyerEvent(AF_SCREEN + screen.toLowerCase());
};

/** A step on the way to a new booking. */
export const tunnelScreenShown = async (routeName: string, universeReference?: string | null) => {
  if (!universeReference) return;
  const screen = screenName(routeName);
  const universe = getUniverseTrackingName(universeReference);
  gaTrackEvent(`Screen_${screen}_${capitalize(universe)}`);
  await logAppsflyerEvent(`${AF_SCREEN}${screen.toLowerCase()}_${universe}`);
};
