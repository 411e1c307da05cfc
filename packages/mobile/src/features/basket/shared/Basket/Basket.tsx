import type { Universe } from '@tolvik/common/catalogue/types';
import { isChildcare, isCleaning, isWellness } from '@tolvik/common/catalogue/universes';
import type { BasketPrices } from '@tolvik/common/pricing/types';
import { View } from 'react-native';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import type { BasketScreenProps } from './basketScreenProps';
import { CurrentChildcareBasket } from './CurrentChildcareBasket';
import { CurrentCleaningBasket } from './CurrentCleaningBasket';
import { CurrentWellnessBasket } from './CurrentWellnessBasket';
import { useBasketPrices } from './useBasketPrices';

const renderBasket = (
  universe: Universe | undefined,
  prices: BasketPrices,
  basketScreenProps: BasketScreenProps,
) => {
  if (!universe) return null;
  if (isCleaning(universe) && prices.kind === 'cleaning')
    return <CurrentCleaningBasket {...basketScreenProps} universe={universe} prices={prices} />;
  if (isWellness(universe) && prices.kind === 'wellness')
    return <CurrentWellnessBasket {...basketScreenProps} universe={universe} prices={prices} />;
  if (isChildcare(universe) && prices.kind === 'childcare')
    return <CurrentChildcareBasket {...basketScreenProps} prices={prices} />;
  return null;
};

/**
 * The choices and prices of the booking so far. The children defer their values: on most
 * steps the basket is hidden, and re-rendering it must not delay the response to a tap.
 */
export function Basket(basketScreenProps: BasketScreenProps) {
  const universe = useAppSelector(getCurrentUniverse);
  return <View>{renderBasket(universe, useBasketPrices(), basketScreenProps)}</View>;
}
