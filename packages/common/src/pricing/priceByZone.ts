import type { Cents, PriceByZone } from '../catalogue/types';
import type { ZoneNumber } from './types';

/** Undefined if there is no price for this zone: some prestations have no member price. */
export const getPriceByZoneOrPriceItself = (price: PriceByZone | null | undefined, zone: ZoneNumber) =>
  Array.isArray(price) ? price.find(([number]) => number === zone)?.[1] : (price ?? undefined);

export const hasPriceInZone = (price: PriceByZone | null | undefined, zone: ZoneNumber) =>
  getPriceByZoneOrPriceItself(price, zone) !== undefined;

/** The lowest price of all zones. */
export const minimumPrice = (prices: PriceByZone): Cents =>
  Array.isArray(prices) ? Math.min(...prices.map(([, price]) => price)) : prices;
