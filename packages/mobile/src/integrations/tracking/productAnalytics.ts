import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { getCurrentCountry } from '@tolvik/common/country';
import { analytics } from '@/integrations/analytics/analytics';
import { tryOrReport } from '@/integrations/tryOrReport';

export type AnalyticsEvent = {
  eventType: string;
  userPublicId?: string;
  universeReference?: string;
  screen?: string;
  mode?: BasketMode | null;
  /** Wins over the common properties. */
  additionalData?: Record<string, unknown>;
};

/** The page of a booking has no mode, and says so. Everything else without a value is left out. */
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
    screen,
    mode,
    country: getCurrentCountry(),
    source: 'CustomerApp',
    ...additionalData,
  };
  tryOrReport(() =>
    analytics.track(eventType, Object.fromEntries(Object.entries(properties).filter(hasValue))),
  );
};

/** Tells which variant of an experiment the customer met. */
export const createExposureTracker = () => ({
  track: (exposure: Record<string, unknown>) => {
    tryOrReport(() => analytics.track('$exposure', exposure));
  },
});
