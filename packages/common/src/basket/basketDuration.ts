import { getBasketCategoryPrestationsList } from '../catalogue/basketPrestations';
import type { BasketContent, Universe } from '../catalogue/types';

/** Minutes that the pro needs for everyone. */
export const getBasketContentDuration = (content: BasketContent, universe: Universe | null | undefined) =>
  content
    .flatMap(({ reference, prestations }) =>
      getBasketCategoryPrestationsList(reference, universe, prestations),
    )
    .reduce((total, prestation) => total + (prestation?.duration ?? 0), 0);
