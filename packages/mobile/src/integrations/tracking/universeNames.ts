import { isSportsCoachingReference } from '@tolvik/common/catalogue/universes';

/** The universe as part of event names. Event properties use its reference instead. */
export const getUniverseTrackingName = (universe: string) =>
  isSportsCoachingReference(universe) ? 'sportscoach' : universe;
