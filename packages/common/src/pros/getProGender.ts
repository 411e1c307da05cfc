import { isCleaningReference, isHaircutReference } from '../catalogue/universes';
import { PRO_GENDER_CHOICES } from './references';
import type { ProGender } from './types';

const { DONT_CARE, MAN, WOMAN } = PRO_GENDER_CHOICES;

/** Who stands at a numbered place of the map of pros: men and women in turn, where the customer takes both. */
export const getProGender = (marker: number, universe: string, wish?: ProGender | null) => {
  if (wish === DONT_CARE || isHaircutReference(universe) || isCleaningReference(universe))
    return marker % 2 === 1 ? WOMAN : MAN;
  return wish || WOMAN;
};
