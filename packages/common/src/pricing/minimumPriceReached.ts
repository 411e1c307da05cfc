import { hasPrestations } from '../catalogue/basketContent';
import type { BasketContent, Cents } from '../catalogue/types';

type BasketToCheck = {
  basketContent: BasketContent;
  currentPrice: Cents;
  minimumPrice: Cents;
  minPriceSurchargeAccepted: boolean;
};

/** A customer who accepted the surcharge pays the minimum, whatever the basket holds. */
export const hasBasketReachedMinimumPrice = ({
  basketContent,
  currentPrice,
  minimumPrice,
  minPriceSurchargeAccepted,
}: BasketToCheck) =>
  hasPrestations(basketContent) && (minPriceSurchargeAccepted || currentPrice >= minimumPrice);
