export const PREVIOUS_PRO_CHOICES = {
  DONT_CARE: 'dont_care',
  /** This pro and no other. */
  ONLY: 'only',
  /** Preferably this pro. */
  IF_POSSIBLE: 'if_possible',
  /** Not this pro for this booking. */
  NOT_THIS_TIME: 'not_this_time',
  /** Never this pro. */
  EXCEPT: 'except',
} as const;

export const PRO_CHOICE_SOURCES = { PRO_PROFILE: 'pro_profile', PREVIOUS_PRO: 'previous_pro' } as const;

export const PRO_GENDER_CHOICES = { DONT_CARE: 'dont_care', MAN: 'man', WOMAN: 'woman' } as const;
