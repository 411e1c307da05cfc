import { memoizeByObject } from '../memoizeByObject';
import { getAllPrestationsForCategory } from './findPrestation';
import { indexByReference } from './indexByReference';
import type { Prestation, Universe } from './types';

const getPrestationIndex = memoizeByObject((prestations: Prestation[]) => indexByReference(prestations));

/** The prestation for each reference; undefined if it is no longer in the catalogue. */
export const getBasketCategoryPrestationsList = (
  categoryReference: string,
  universe: Universe | null | undefined,
  references: string[],
) => {
  const prestations = getPrestationIndex(getAllPrestationsForCategory(categoryReference, universe));
  return references.map((reference) => prestations.get(reference));
};
