import type { BasketCategory, Universe } from '@tolvik/common/catalogue/types';
import { isMassage } from '@tolvik/common/catalogue/universes';

/**
 * The category that the person chooses from. For massages, it comes from `new_categories`:
 * there, a massage with several durations is one service instead of several.
 */
export const getCategory = (universe: Universe, entry: BasketCategory) => {
  const categories = (isMassage(universe) && universe.new_categories) || universe.categories;
  return categories.find(({ reference }) => reference === entry.reference);
};
