/*
 * Lists price reductions, in cents, for services booked together, and derives the members' list
 * from the standard one. Services are named by plain reference strings, so the compiler does not
 * notice a renamed service.
 */
import type { ComboPrice } from '@tolvik/common/pricing/types';
import { memberPrice } from './prices.ts';

type Combo = Pick<ComboPrice, 'combo_with' | 'combo_include_complex_prestations'> & {
  prestations: string[];
  price_adjustment: number;
};

const combo = (prestations: string[], combo_with: string[], price_adjustment: number): Combo => ({
  prestations,
  combo_with,
  price_adjustment,
});

/** Services that cost less when they are booked together with others. */
export const COMBOS: Combo[] = [
  combo(['woman_blow_dry', 'woman_curls'], ['woman_cut'], -1500),
  { ...combo(['woman_cut', 'haircare_mask'], [], -500), combo_include_complex_prestations: true },
  combo(['haircare_patina'], ['woman_streaks', 'woman_hair_highlighting', 'tie_and_dye'], -900),
  combo(['man_color'], ['man_cut', 'man_cut_beard'], -400),
  combo(['manicure'], ['hands_gel_nail_polish', 'gel_nails', 'gel_nails_extensions'], -1000),
  combo(['pedicure', 'pedicure_full'], ['feet_permanent_nail_polish'], -1000),
  combo(
    ['hair_removal_underarms', 'hair_removal_bikini_line'],
    ['hair_removal_legs_full', 'hair_removal_legs_half'],
    -400,
  ),
  combo(['hair_removal_eyebrows', 'hair_removal_upper_lip'], ['hair_removal_chin'], -200),
];

/**
 * Members get about 75% of each reduction, rounded to 50 cents. Halves round up, towards zero for
 * these negative amounts: -1500 gives -1125, then -1100, and -500 gives -375, then -350.
 */
export const MEMBER_COMBOS: Combo[] = COMBOS.map((one) => ({
  ...one,
  price_adjustment: memberPrice(one.price_adjustment),
}));
