import { PRO_GENDER_CHOICES } from './references';
import type { ProGender } from './types';

/** Undefined if the customer has no preference. */
export const getPreferredGender = (proGender?: ProGender | null) =>
  proGender && proGender !== PRO_GENDER_CHOICES.DONT_CARE ? proGender : undefined;
