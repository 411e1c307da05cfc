import { hasPrestations } from '../catalogue/basketContent';
import type { BasketContent, Cents } from '../catalogue/types';

type BasketToCheck = {
  basketContent: BasketContent;
  currentPrice: Cents;
  minimumPrice: Cents;
  /** The customer pays what is missing. */
  minPriceSurchargeAccepted: boolean;
};

/** Below the minimum price of its universe, a basket is not worth the way of a pro. */
export const hasBasketReachedMinimumPrice = ({
  basketContent,
  currentPrice,
  minimumPrice,
  minPriceSurchargeAccepted,
}: BasketToCheck) =>
  hasPrestations(basketContent) && (minPriceSurchargeAccepted || currentPrice >= minimumPrice);
