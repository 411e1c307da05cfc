import { UNIVERSES } from '../catalogue/references';
import { PRO_GENDER_CHOICES } from './references';
import type { ProGender } from './types';

const DEFAULT_GENDERS = new Map<string, ProGender>([
  [UNIVERSES.CLEANING, PRO_GENDER_CHOICES.WOMAN],
  [UNIVERSES.CHILDCARE, PRO_GENDER_CHOICES.WOMAN],
  [UNIVERSES.BEAUTY, PRO_GENDER_CHOICES.WOMAN],
  [UNIVERSES.SPORTS_COACHING, PRO_GENDER_CHOICES.MAN],
  [UNIVERSES.MASSAGE, PRO_GENDER_CHOICES.MAN],
  [UNIVERSES.HAIRCUT, PRO_GENDER_CHOICES.MAN],
]);

/** The gender in texts about the pros of a universe if the customer has no preference. */
export const getDefaultGenderByUniverse = (universeReference: string) =>
  DEFAULT_GENDERS.get(universeReference) ?? PRO_GENDER_CHOICES.DONT_CARE;
