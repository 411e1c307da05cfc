import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';

/** How often what is being changed comes back: a single session of a regular cleaning doesn't. */
export const getEffectiveWeeklyRecurrence = (
  universe: UniverseReference,
  shouldUpdateAllOccurrences: boolean,
  weeklyRecurrence?: number | null,
) => {
  if (!isCleaningReference(universe)) return null;
  return shouldUpdateAllOccurrences ? weeklyRecurrence : 0;
};
