import { getBasketCategoryPrestationsList } from '../catalogue/findPrestation';
import type { BasketContent, Universe } from '../catalogue/types';

/** The total duration for all people in the basket, in minutes. */
export const getBasketContentDuration = (content: BasketContent, universe: Universe | null | undefined) =>
  content
    .flatMap(({ reference, prestations }) =>
      getBasketCategoryPrestationsList(reference, universe, prestations),
    )
    .reduce((total, prestation) => total + (prestation?.duration ?? 0), 0);
