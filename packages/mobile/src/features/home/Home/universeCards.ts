import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Country } from '@tolvik/common/country';

/** The universes that can be booked from the home screen, in the order of their cards. */
export const UNIVERSES_BY_COUNTRY: Record<Country, UniverseReference[]> = {
  FR: ['cleaning', 'childcare', 'haircut', 'beauty', 'massage', 'sports_coaching'],
  GB: ['cleaning', 'haircut', 'beauty', 'massage'],
};

export const UNIVERSE_EMOJIS: Record<UniverseReference, string> = {
  beauty: '💅',
  childcare: '👶',
  cleaning: '🧹',
  haircut: '💇',
  massage: '💆',
  sports_coaching: '👟',
};
