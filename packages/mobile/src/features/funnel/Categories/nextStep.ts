import { isModificationMode } from '@tolvik/common/basket/basketModes';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { containsCategories } from '@tolvik/common/catalogue/basketContent';
import {
  CATEGORIES,
  SPORTS_COACHING_AT_HOME_CATEGORIES,
  SPORTS_COACHING_VISIO_CATEGORIES,
} from '@tolvik/common/catalogue/references';
import type { BasketContent } from '@tolvik/common/catalogue/types';
import { isMassageReference, isSportsCoachingReference } from '@tolvik/common/catalogue/universes';
import type { ProGender } from '@tolvik/common/pros/types';

type Choice = Pick<BasketState, 'universe' | 'basketContent' | 'mode'>;

type NextStep = 'ask_gender' | 'coach_not_available' | 'visio_and_at_home' | 'prestations';

/**
 * The step or the dialog that follows the categories. `isSportsCoachAvailable` only matters
 * for new bookings: it is not checked again for a modification.
 */
export const getNextStep = (
  { universe, basketContent, mode }: Choice,
  isSportsCoachAvailable: boolean,
): NextStep => {
  if (isMassageReference(universe)) return 'ask_gender';
  if (!isSportsCoachingReference(universe)) return 'prestations';

  const isAtHome = containsCategories(SPORTS_COACHING_AT_HOME_CATEGORIES, basketContent);
  if (isAtHome && !isSportsCoachAvailable && !isModificationMode(mode)) return 'coach_not_available';
  if (isAtHome && containsCategories(SPORTS_COACHING_VISIO_CATEGORIES, basketContent))
    return 'visio_and_at_home';
  return 'prestations';
};

/** Customers who ask for a woman to massage only men first have to agree to rules of good conduct. */
export const needsGoodConductModal = (gender: ProGender, content: BasketContent) =>
  gender === 'woman' && content.every(({ reference }) => reference === CATEGORIES.MASSAGE_MAN);
