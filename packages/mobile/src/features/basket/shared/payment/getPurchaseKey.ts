import type { BasketState } from '@tolvik/common/basket/basketState';
import { getPrestationGroups } from '@tolvik/common/basket/prestationGroups';

/**
 * Identifies a purchase by its services, time, address and price. A payment can only be
 * reused for the same purchase.
 */
export const getPurchaseKey = (basket: BasketState, amount: number) => {
  const { universe, duration, weekly_recurrence, appointment, address } = basket;
  const services = [universe, getPrestationGroups(basket), duration, weekly_recurrence];
  return JSON.stringify([amount, services, appointment, address.address]);
};
