/** The two genders, and the salutation of each. */
export const GENDER = { MAN: 'man', WOMAN: 'woman', MAN_VALUE: 'M.', WOMAN_VALUE: 'Mme' } as const;

/** The salutations offered in forms, in display order. */
export const GENDERS = [
  { key: GENDER.WOMAN, value: GENDER.WOMAN_VALUE },
  { key: GENDER.MAN, value: GENDER.MAN_VALUE },
] as const;
