import { hasPrestations } from '../catalogue/basketContent';
import type { BasketContent, Cents } from '../catalogue/types';

type BasketToCheck = {
  basketContent: BasketContent;
  currentPrice: Cents;
  minimumPrice: Cents;
  /** The customer agrees to pay the difference to the minimum price. */
  minPriceSurchargeAccepted: boolean;
};

/** Below the minimum price, a booking is not worth the pro's journey. */
export const hasBasketReachedMinimumPrice = ({
  basketContent,
  currentPrice,
  minimumPrice,
  minPriceSurchargeAccepted,
}: BasketToCheck) =>
  hasPrestations(basketContent) && (minPriceSurchargeAccepted || currentPrice >= minimumPrice);
