import { memoizeByObject } from '../memoizeByObject';
import type { Prestation, Subcategory } from './types';

export const enabledValues = <Item extends { disabled?: boolean }>(items: Item[]) =>
  items.filter(({ disabled }) => disabled !== true);

/** A service that comes in kinds can be booked as long as one of them can, whatever its own flag says. */
const withEnabledKinds = (prestation: Prestation): Prestation => {
  if (!prestation.kinds) return prestation;
  const kinds = enabledValues(prestation.kinds);
  return { ...prestation, kinds, disabled: kinds.length === 0 };
};

/** The same list as long as the catalogue is the same, so that a screen does not draw its rows again. */
export const getEnabledSubcategories = memoizeByObject((subcategories: Subcategory[]): Subcategory[] =>
  enabledValues(subcategories).map((subcategory) => ({
    ...subcategory,
    prestations: enabledValues(subcategory.prestations.map(withEnabledKinds)),
  })),
);

export const getPrestationsFlatList = memoizeByObject((subcategories: Subcategory[]) =>
  subcategories.flatMap(({ prestations }) => prestations),
);
