import { getBasketContent } from '@/data/store/slices/basket/selectors/fields';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getBasketCategoriesPrices } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';

/** The current price of the basket, and the minimum price of a booking. */
export const useBasketMinimum = () => {
  const isMember = useAppSelector(hasOrWantsMembership);
  const universe = useAppSelector(getCurrentUniverse);
  const prices = useAppSelector((state) =>
    getBasketCategoriesPrices(state, getCurrentConfig(state), isMember),
  );
  return {
    basketContent: useAppSelector(getBasketContent),
    currentPrice: prices.reduce<number>((sum, price) => sum + (price ?? 0), 0),
    minimumPrice: (isMember ? universe?.membership_minimum_price : universe?.minimum_price) ?? 0,
    minPriceSurchargeAccepted: useAppSelector(({ basket }) => basket.minPriceSurchargeAccepted),
  };
};
