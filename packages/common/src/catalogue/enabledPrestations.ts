import { memoizeByObject } from '../memoizeByObject';
import type { Prestation, Subcategory } from './types';

export const enabledValues = <Item extends { disabled?: boolean }>(items: Item[]) =>
  items.filter(({ disabled }) => disabled !== true);

/** A prestation with kinds is enabled if one of its kinds is: its own `disabled` flag is ignored. */
const withEnabledKinds = (prestation: Prestation): Prestation => {
  if (!prestation.kinds) return prestation;
  const kinds = enabledValues(prestation.kinds);
  return { ...prestation, kinds, disabled: kinds.length === 0 };
};

/** Memoized: the same catalogue gives the same array, so that the rows of a list don't re-render. */
export const getEnabledSubcategories = memoizeByObject((subcategories: Subcategory[]): Subcategory[] =>
  enabledValues(subcategories).map((subcategory) => ({
    ...subcategory,
    prestations: enabledValues(subcategory.prestations.map(withEnabledKinds)),
  })),
);

export const getPrestationsFlatList = memoizeByObject((subcategories: Subcategory[]) =>
  subcategories.flatMap(({ prestations }) => prestations),
);
