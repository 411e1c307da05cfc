import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';

/** Sessions per week. 0 if the customer changes only one session of a regular cleaning. */
export const getEffectiveWeeklyRecurrence = (
  universe: UniverseReference,
  shouldUpdateAllOccurrences: boolean,
  weeklyRecurrence?: number | null,
) => {
  if (!isCleaningReference(universe)) return null;
  return shouldUpdateAllOccurrences ? weeklyRecurrence : 0;
};
