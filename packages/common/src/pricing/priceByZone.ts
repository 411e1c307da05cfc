import type { PriceByZone } from '../catalogue/types';
import type { ZoneNumber } from './types';

/** A zone that the list lacks is free. A prestation may have no price at all, for members for instance. */
export const getPriceByZoneOrPriceItself = (price: PriceByZone | null | undefined, zone: ZoneNumber) =>
  Array.isArray(price) ? (price.find(([number]) => number === zone)?.[1] ?? 0) : (price ?? undefined);

export const hasPriceInZone = (price: PriceByZone | null | undefined, zone: ZoneNumber) =>
  Array.isArray(price) ? price.some(([number]) => number === zone) : typeof price === 'number';
