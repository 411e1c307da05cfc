import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getBasketPrices } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';

/** The price before the discount. Some codes need a minimum price, and the discounted price could fall below it. */
export const getTotalWithoutCode = (state: RootState) => {
  const basket = { ...state.basket, promotion: INITIAL_BASKET.promotion };
  const prices = getBasketPrices({ ...state, basket }, getCurrentConfig(state));
  return getTotalPriceToPay({ prices, hasMembership: hasOrWantsMembership(state) });
};
