import type { BasketState } from '@tolvik/common/basket/basketState';
import { getPrestationGroups } from '@tolvik/common/basket/prestationGroups';

/** The same text for the same services at the same time, address and price: what one payment may pay for. */
export const getPurchaseKey = (basket: BasketState, amount: number) => {
  const { universe, duration, weekly_recurrence, appointment, address } = basket;
  const services = [universe, getPrestationGroups(basket), duration, weekly_recurrence];
  return JSON.stringify([amount, services, appointment, address.address]);
};
