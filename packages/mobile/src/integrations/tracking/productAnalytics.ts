import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { getCurrentCountry } from '@tolvik/common/country';
import { analytics } from '@/integrations/analytics/analytics';
import { tryOrReport } from '@/integrations/tryOrReport';

/** Firebase only accepts event names of up to 40 characters. */
const SHORT_NAMES = new Map([
  ['ChildcareRecurrentAppointmentSchedules', 'RecurrentAptmtSchedules'],
  ['ChildcareSpotAppointment', 'SpotAppointment'],
  ['AppointmentCleaningCalendar', 'AptmtCleaningCalendar'],
]);

/** The name of a route in tracking events. */
export const screenName = (routeName: string) => SHORT_NAMES.get(routeName) ?? routeName;

type AnalyticsEvent = {
  eventType: string;
  userPublicId?: string;
  universeReference?: string;
  /** The name of the route. */
  screen?: string;
  mode?: BasketMode | null;
  /** Overrides the common properties. */
  additionalData?: Record<string, unknown>;
};

/** Properties without a value are not sent. The only exception is `mode`, which is null on the BookingInfos screen. */
const hasValue = ([name, value]: [string, unknown]) =>
  value !== undefined && value !== '' && (value !== null || name === 'mode');

export const logAmplitudeEvent = ({
  eventType,
  userPublicId,
  universeReference,
  screen,
  mode,
  additionalData,
}: AnalyticsEvent) => {
  const properties = {
    userPublicId,
    universe: universeReference,
    screen: screen && screenName(screen),
    mode,
    country: getCurrentCountry(),
    source: 'CustomerApp',
    ...additionalData,
  };
  tryOrReport(() =>
    analytics.track(eventType, Object.fromEntries(Object.entries(properties).filter(hasValue))),
  );
};

/** Tracks which variant of an experiment the customer has seen. */
export const createExposureTracker = () => ({
  track: (exposure: Record<string, unknown>) => {
    tryOrReport(() => analytics.track('$exposure', exposure));
  },
});
