import type { Cents, PriceByZone } from './types';

/** The lowest price of all zones. */
export const minimumPrice = (prices: PriceByZone): Cents =>
  Array.isArray(prices) ? Math.min(...prices.map(([, price]) => price)) : prices;
