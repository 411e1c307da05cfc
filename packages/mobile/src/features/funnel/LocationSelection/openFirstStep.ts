/*
 * Picks the screen that follows a successful address search, from the universe and from whether
 * the customer has previous pros.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { MainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';

type Start = { universe: UniverseReference; hasPreviousPros: boolean };

/** Childcare starts with the previous pros, the other universes with their services. */
export const openFirstStep = (
  { navigate }: Pick<MainStackNavigation, 'navigate'>,
  { universe, hasPreviousPros }: Start,
) => {
  if (isCleaningReference(universe)) return navigate(SCREENS.CLEANING_PRESTATIONS);
  // Once cleaning and the other universes have returned, only childcare is left, so
  // hasPreviousPros has no effect on the rest.
  if (!isChildcareReference(universe)) return navigate(SCREENS.CATEGORIES, { universe });
  if (hasPreviousPros) return navigate(SCREENS.PREVIOUS_PRO, { universe });
  navigate(SCREENS.CHILDCARE_CHILD_SELECTION);
};
