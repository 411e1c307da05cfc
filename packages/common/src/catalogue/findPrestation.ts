import { memoizeByObject } from '../memoizeByObject';
import { getPrestationsFlatList } from './enabledPrestations';
import type { Prestation, Universe } from './types';

/** If several items have the same reference, the first one wins. */
const indexByReference = <Item extends { reference: string }>(items: Item[]) => {
  const index = new Map<string, Item>();
  for (const item of items) {
    if (!index.has(item.reference)) index.set(item.reference, item);
  }
  return index;
};

const findCategory = (reference: string, universe: Universe | null | undefined) =>
  universe?.categories.find((category) => category.reference === reference);

export const getTitleForCategory = (reference: string, universe: Universe | null | undefined) =>
  findCategory(reference, universe)?.title ?? '?';

type Heading = { reference: string; title: string };

/** A prestation with its subcategory and category. */
type LocatedPrestation = Prestation & { subcategory: Heading & { category: Heading } };

const heading = ({ reference, title }: Heading) => ({ reference, title });

const locatePrestations = (universe: Universe): LocatedPrestation[] =>
  universe.categories.flatMap((category) =>
    category.subcategories.flatMap((subcategory) =>
      subcategory.prestations.map((prestation) => ({
        ...prestation,
        subcategory: { ...heading(subcategory), category: heading(category) },
      })),
    ),
  );

const getPrestationIndex = memoizeByObject((universe: Universe) =>
  indexByReference(locatePrestations(universe)),
);

export const findPrestation = (reference: string | undefined, universe: Universe | null | undefined) =>
  (universe && reference && getPrestationIndex(universe).get(reference)) || null;

export const getAllPrestationsForCategory = (
  reference: string,
  universe: Universe | null | undefined,
): Prestation[] => {
  const category = findCategory(reference, universe);
  return category ? getPrestationsFlatList(category.subcategories) : [];
};

/** The universe that sells a prestation. */
export const findUniverse = (reference: string, universes: Universe[]) =>
  universes.find((universe) => findPrestation(reference, universe));

const getCategoryIndex = memoizeByObject((prestations: Prestation[]) => indexByReference(prestations));

/** The prestation for each reference; undefined if it is no longer in the catalogue. */
export const getBasketCategoryPrestationsList = (
  categoryReference: string,
  universe: Universe | null | undefined,
  references: string[],
) => {
  const prestations = getCategoryIndex(getAllPrestationsForCategory(categoryReference, universe));
  return references.map((reference) => prestations.get(reference));
};
