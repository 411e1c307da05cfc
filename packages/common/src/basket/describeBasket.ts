import { DEFAULT_WELLNESS_BASKET_PRICES } from '../pricing/defaultPrices';
import type { BasketState } from './basketState';
import { buildBasketPotential } from './buildBasketPotential';
import { listPrestationGroups } from './prestationGroups';

/** What the customer and the marketplace can change in a booking, besides the services. */
const COMPARED_FIELDS = [
  'duration',
  'weekly_recurrence',
  'appointment',
  'other_disponibilities',
  'address',
  'address_details',
  'has_pets',
  'comments',
  'pro_gender',
] as const;

const sort = (texts: string[]) => [...texts].sort();

/**
 * Baskets with the same description book the same. The server can return a list in another order than it was sent, and
 * null instead of false or 0.
 */
export const describeBasket = (basket: BasketState) => {
  const request = buildBasketPotential({
    basket,
    prices: DEFAULT_WELLNESS_BASKET_PRICES,
    hasMembership: false,
  });
  const people = listPrestationGroups(basket).map((references) => sort(references).join());
  return JSON.stringify([
    sort(people),
    // Not the fields of the request: with a promotion, it leaves out the gift card.
    [basket.promotion.code, basket.giftCard.code],
    ...COMPARED_FIELDS.map((field) => sort(String(request[field] || '').split(','))),
  ]);
};
