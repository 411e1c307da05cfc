/** The words for a gender, and the salutations that go with them. */
export const GENDER = { MAN: 'man', WOMAN: 'woman', MAN_VALUE: 'M.', WOMAN_VALUE: 'Mme' } as const;

/** The salutations to choose from, in the order in which they are offered. */
export const GENDERS = [
  { key: GENDER.WOMAN, value: GENDER.WOMAN_VALUE },
  { key: GENDER.MAN, value: GENDER.MAN_VALUE },
] as const;
