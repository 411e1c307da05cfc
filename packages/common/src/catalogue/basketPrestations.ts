import { memoizeByObject } from '../memoizeByObject';
import { getAllPrestationsForCategory } from './findPrestation';
import { indexByReference } from './indexByReference';
import type { Prestation, Universe } from './types';

const byReference = memoizeByObject((prestations: Prestation[]) => indexByReference(prestations));

/** What each reference of a basket's category stands for; undefined where the catalogue no longer has it. */
export const getBasketCategoryPrestationsList = (
  categoryReference: string,
  universe: Universe | null | undefined,
  references: string[],
) => {
  const prestations = byReference(getAllPrestationsForCategory(categoryReference, universe));
  return references.map((reference) => prestations.get(reference));
};
