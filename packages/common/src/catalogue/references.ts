/** The catalogue references that the code has rules for. All others appear only in the server's responses. */

export const UNIVERSES = {
  MASSAGE: 'massage',
  BEAUTY: 'beauty',
  HAIRCUT: 'haircut',
  CLEANING: 'cleaning',
  CHILDCARE: 'childcare',
  SPORTS_COACHING: 'sports_coaching',
} as const;

export type UniverseReference = (typeof UNIVERSES)[keyof typeof UNIVERSES];

/** Universes with hourly prices, and a tax credit in France. */
export type CareReference = typeof UNIVERSES.CLEANING | typeof UNIVERSES.CHILDCARE;

export const CATEGORIES = {
  MASSAGE: 'massage',
  MASSAGE_MAN: 'massage_man',
  MASSAGE_WOMAN: 'massage_woman',
  WOMAN: 'woman',
  CHILD: 'child',
  MAN: 'man',
  BODYCARE: 'bodycare',
  HAIR_REMOVAL: 'hair_removal',
  BABYSITTING: 'babysitting',
  RECURRING: 'recurring',
  AT_HOME_COACHING_60_MIN: 'at_home_coaching_60min',
  REMOTE_COACHING_40_MIN: 'remote_coaching_40min',
  REMOTE_COACHING_60_MIN: 'remote_coaching_60min',
} as const;

export const SPORTS_COACHING_AT_HOME_CATEGORIES: string[] = [CATEGORIES.AT_HOME_COACHING_60_MIN];
export const SPORTS_COACHING_VISIO_CATEGORIES: string[] = [
  CATEGORIES.REMOTE_COACHING_40_MIN,
  CATEGORIES.REMOTE_COACHING_60_MIN,
];

export const CLEANING_RECURRING = 'recurring_house_cleaning';
export const CLEANING_SPOT = 'spot_house_cleaning';
export const CLEANING_PRODUCTS = 'house_cleaning_products';

export const RECURRING_CHILDCARE = 'recurring_childcare';
export const BABYSITTING_DAY = 'babysitting_day';
export const BABYSITTING_NIGHT = 'babysitting_night';

export const MANICURE = 'manicure';
export const HANDS_GEL_NAIL_POLISH = 'hands_gel_nail_polish';
export const NAIL_POLISH = 'nail_polish';
export const FRENCH_SUPPLEMENT_HANDS = 'french_supplement_hands';
export const BABYBOOMER_HANDS = 'baby_boomer_hands';

export const PEDICURE = 'pedicure';
export const PEDICURE_PRESTATIONS = [PEDICURE, 'pedicure_full'];
export const FEET_PERMANENT_NAIL_POLISH = 'feet_permanent_nail_polish';
export const FEET_NAIL_POLISH = 'feet_nail_polish';
export const FRENCH_SUPPLEMENT_FEET = 'french_supplement_feet';
export const BABYBOOMER_FEET = 'baby_boomer_feet';

export const EYE_CARE = 'eye_care';
export const FACE_CARE_PRESTATIONS = [
  'radiance_care',
  'purifying_care',
  'face_care_scrub',
  'face_care_anti_ageing',
  'face_care_moisturising',
];

export const HAIR_REMOVAL_BIKINI_LINE_FULL = 'hair_removal_bikini_line_full';
export const HAIR_REMOVAL_INTERGLUTEAL_CLEFT = 'hair_removal_intergluteal_cleft';

export const WOMAN_SHAMPOO = 'woman_shampoo';
export const WOMAN_HAIR_HIGHLIGHTING = 'woman_hair_highlighting';
export const WOMAN_STREAKS = 'woman_streaks';
export const HAIRCARE_PATINA = 'haircare_patina';
export const HAIRCUT_WOMAN_TECHNICAL_PRESTATIONS_WITHOUT_PATINA = [
  'woman_color',
  'woman_fullcolor',
  'tie_and_dye',
  WOMAN_STREAKS,
  WOMAN_HAIR_HIGHLIGHTING,
  'woman_hair_permanent',
];

export const MAN_COLOR = 'man_color';
export const MAN_SHAMPOO = 'man_shampoo';
