import { isCleaningReference, isHaircutReference } from '../catalogue/universes';
import { PRO_GENDER_CHOICES } from './references';
import type { ProGender } from './types';

const { DONT_CARE, MAN, WOMAN } = PRO_GENDER_CHOICES;

/** The gender of the pro at a marker of the map: women and men alternate if the customer can get either. */
export const getProGender = (marker: number, universe: string, preference?: ProGender | null) => {
  if (preference === DONT_CARE || isHaircutReference(universe) || isCleaningReference(universe))
    return marker % 2 === 1 ? WOMAN : MAN;
  return preference || WOMAN;
};
