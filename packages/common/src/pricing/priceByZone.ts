import type { PriceByZone } from '../catalogue/types';
import type { ZoneNumber } from './types';

/** 0 if the zone is missing in the list. Undefined without any price: some prestations have no member price. */
export const getPriceByZoneOrPriceItself = (price: PriceByZone | null | undefined, zone: ZoneNumber) =>
  Array.isArray(price) ? (price.find(([number]) => number === zone)?.[1] ?? 0) : (price ?? undefined);

export const hasPriceInZone = (price: PriceByZone | null | undefined, zone: ZoneNumber) =>
  Array.isArray(price) ? price.some(([number]) => number === zone) : typeof price === 'number';
