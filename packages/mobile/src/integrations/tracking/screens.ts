import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { capitalize } from '@tolvik/common/format/capitalize';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { AF_SCREEN, logAppsflyerEvent } from './attributionEvents';
import { gaScreenTracker, gaTrackEvent } from './firebaseEvents';
import { getMembershipProperties } from './membershipProperties';
import { logAmplitudeEvent } from './productAnalytics';
import { getUniverseTrackingName } from './universeNames';

/** Firebase only accepts event names of up to 40 characters. */
const SHORT_NAMES = new Map([
  ['ChildcareRecurrentAppointmentSchedules', 'RecurrentAptmtSchedules'],
  ['ChildcareSpotAppointment', 'SpotAppointment'],
  ['AppointmentCleaningCalendar', 'AptmtCleaningCalendar'],
]);

/** The name of a route in tracking events. */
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

/** Tracks a step of a new booking. */
export const tunnelScreenShown = async (routeName: string, universeReference?: string | null) => {
  if (!universeReference) return;
  const screen = screenName(routeName);
  const universe = getUniverseTrackingName(universeReference);
  gaTrackEvent(`Screen_${screen}_${capitalize(universe)}`);
  await logAppsflyerEvent(`${AF_SCREEN}${screen.toLowerCase()}_${universe}`);
};
