import type { Cents, PriceByZone } from './types';

/** The lowest price that some zone has. */
export const minimumPrice = (prices: PriceByZone): Cents =>
  Array.isArray(prices) ? Math.min(...prices.map(([, price]) => price)) : prices;
