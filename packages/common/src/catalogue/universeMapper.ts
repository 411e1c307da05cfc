import { fillLists } from '../fillLists';
import type { Universe, UniverseCategory } from './types';

/** The `kinds` of a prestation stay null: an empty list would mean that no kind can be booked. */
const fillCategory = (received: UniverseCategory): UniverseCategory => {
  const category = fillLists(received, 'subcategories');
  return {
    ...category,
    subcategories: category.subcategories.map((subcategory) => fillLists(subcategory, 'prestations')),
  };
};

/** Replaces missing lists by empty ones. Call it on each universe from the server before you store it. */
export const universeMapper = (received: Universe): Universe => {
  const universe = fillLists(received, 'categories', 'zones');
  return {
    ...universe,
    categories: universe.categories.map(fillCategory),
    zones: universe.zones.map((zone) => fillLists(zone, 'area_codes')),
    ...(universe.new_categories && { new_categories: universe.new_categories.map(fillCategory) }),
  };
};
