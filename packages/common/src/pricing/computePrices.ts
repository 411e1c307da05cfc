import type { CleaningPrestation } from '../catalogue/types';
import { isChildcare, isCleaning } from '../catalogue/universes';
import { type ChildcareBasket, computeChildcarePrices } from './computeChildcarePrices';
import { type CatalogueCleaning, computeCleaningPrices } from './computeCleaningPrices';
import { type CleaningToPrice, computeNewCleaningPrices } from './computeNewCleaningPrices';
import { computeWellnessPrices, type WellnessBasket } from './computeWellnessPrices';
import type { BasketPrices } from './types';

type BasketToPrice = ChildcareBasket &
  WellnessBasket &
  CatalogueCleaning &
  Pick<CleaningToPrice, 'cleaningPrestationOptions'> & { cleaningPrestation?: CleaningPrestation | null };

export const computePrices = (basket: BasketToPrice): BasketPrices => {
  const { universe, cleaningPrestation } = basket;
  if (isChildcare(universe)) return computeChildcarePrices(basket);
  if (!isCleaning(universe)) return computeWellnessPrices(basket);
  return cleaningPrestation
    ? computeNewCleaningPrices({ ...basket, cleaningPrestation })
    : computeCleaningPrices(basket);
};
