/*
 * Prices the basket in the store with the current config. `Basket` chooses its view by the `kind`
 * of the result.
 */
import { getBasketPrices } from '@/data/store/slices/basket/selectors/prices';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';

export const useBasketPrices = () =>
  useAppSelector((state) => getBasketPrices(state, getCurrentConfig(state)));
