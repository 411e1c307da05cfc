import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import type { PromotionCheck } from '@/data/endpoints/promotions';
import { getAmountToPay } from '@/data/store/slices/basket/selectors/amountToPay';
import type { RootState } from '@/data/store/store';

/** The price before the discount. Some codes need a minimum price, and the discounted price could fall below it. */
const getTotalWithoutCode = (state: RootState) =>
  getAmountToPay({ ...state, basket: { ...state.basket, promotion: INITIAL_BASKET.promotion } });

type CodeInBasket = { code: string; universe: string; cleaningPrestation?: CleaningPrestation };

/** The request that checks a promo code for the basket. */
export const getPromotionCheck = (
  state: RootState,
  { code, universe, cleaningPrestation }: CodeInBasket,
): PromotionCheck => ({
  code,
  universe,
  total_price: getTotalWithoutCode(state),
  prestations: cleaningPrestation && [cleaningPrestation.reference],
});
