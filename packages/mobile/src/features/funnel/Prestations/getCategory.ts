import type { BasketCategory, Universe } from '@tolvik/common/catalogue/types';
import { isMassage } from '@tolvik/common/catalogue/universes';

/** What the person can choose from. A massage of several lengths is one service here, and several in the priced catalogue. */
export const getCategory = (universe: Universe, entry: BasketCategory) => {
  const categories = (isMassage(universe) && universe.new_categories) || universe.categories;
  return categories.find(({ reference }) => reference === entry.reference);
};
