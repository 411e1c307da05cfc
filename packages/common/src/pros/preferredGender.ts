import { PRO_GENDER_CHOICES } from './references';
import type { ProGender } from './types';

/** Nothing for customers who take whoever comes. */
export const getPreferredGender = (proGender?: ProGender | null) =>
  proGender && proGender !== PRO_GENDER_CHOICES.DONT_CARE ? proGender : undefined;
