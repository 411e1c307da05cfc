import { isSportsCoachingReference } from '@tolvik/common/catalogue/universes';

/** What a universe is called within the name of an event. As a property it keeps its reference. */
export const getUniverseTrackingName = (universe: string) =>
  isSportsCoachingReference(universe) ? 'sportscoach' : universe;
