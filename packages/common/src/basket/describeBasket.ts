import { DEFAULT_WELLNESS_BASKET_PRICES } from '../pricing/defaultPrices';
import type { BasketState } from './basketState';
import { buildBasketPotential } from './buildBasketPotential';

/** What the customer and the marketplace can change in a booking. */
const COMPARED_FIELDS = [
  'prestation_groups',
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
  return JSON.stringify(
    COMPARED_FIELDS.map((field) =>
      String(request[field] || '')
        .split(',')
        .sort(),
    ),
  );
};
