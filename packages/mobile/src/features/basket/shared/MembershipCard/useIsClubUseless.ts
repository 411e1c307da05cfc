import { hasPrestations } from '@tolvik/common/catalogue/basketContent';
import { getBasketPrices } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentConfig } from '@/data/store/slices/config';
import { type RootState, useAppSelector } from '@/data/store/store';

const isClubUseless = (state: RootState) => {
  const prices = getBasketPrices(state, getCurrentConfig(state));
  const savesNothing = prices.kind === 'wellness' && prices.membership.reduction === 0;
  return savesNothing && hasPrestations(state.basket.basketContent) && !state.basket.isMembershipRequested;
};

/**
 * Whether to hide the club because it saves nothing on this basket: not every service has a member price. Customers who
 * are joining with this booking still see it, to be able to change their mind.
 */
export const useIsClubUseless = () => useAppSelector(isClubUseless);
