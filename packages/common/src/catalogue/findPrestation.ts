import { memoizeByObject } from '../memoizeByObject';
import { findCategory } from './categories';
import { getPrestationsFlatList } from './enabledPrestations';
import { indexByReference } from './indexByReference';
import type { Prestation, Universe } from './types';

type Heading = { reference: string; title: string };

/** A prestation with its subcategory and category. */
export type LocatedPrestation = Prestation & { subcategory: Heading & { category: Heading } };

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
