import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import { SCREENS } from '@/navigation/screens';

export const getNextRoute = (universe: UniverseReference) => {
  if (isChildcareReference(universe)) return SCREENS.CHILDCARE_CHILD_SELECTION;
  return isCleaningReference(universe) ? SCREENS.APPOINTMENT_CLEANING_CALENDAR : SCREENS.APPOINTMENT_DAY;
};
