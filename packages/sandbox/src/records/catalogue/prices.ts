import type { PriceByZone } from '@tolvik/common/catalogue/types';
import type { Country } from '@tolvik/common/country';
import { today } from '../../clock.ts';

const BRITISH_FACTOR = 0.9;
const ZONE_FACTORS = [1, 0.95, 0.9];
const MEMBER_FACTOR = 0.75;
const LAST_YEAR_FACTOR = 0.96;

const toHalfUnit = (cents: number) => Math.round(cents / 50) * 50;

export type Tariff = { country: Country; lastYear?: boolean };

/** Prices rise every year on 1 January. */
export const tariffOf = (country: Country, day: string): Tariff => ({
  country,
  lastYear: day.slice(0, 4) < today(country).slice(0, 4),
});

/** Converts the price of zone 1 in France. A converted price is rounded to half a euro or half a pound. */
export const priceInZone = (cents: number, zone: number, { country, lastYear }: Tariff) => {
  const factor =
    (ZONE_FACTORS[zone - 1] ?? 1) *
    (country === 'GB' ? BRITISH_FACTOR : 1) *
    (lastYear ? LAST_YEAR_FACTOR : 1);
  return factor === 1 ? cents : toHalfUnit(cents * factor);
};

export const byZone = (cents: number, tariff: Tariff): PriceByZone =>
  ZONE_FACTORS.map((_, index) => [index + 1, priceInZone(cents, index + 1, tariff)]);

export const memberPrice = (cents: number) => toHalfUnit(cents * MEMBER_FACTOR);

/** The least that a booking of this universe costs. It is the same in all zones. */
export const minimumPriceOf = (offer: { minimumPrice?: number } | undefined, tariff: Tariff) =>
  offer?.minimumPrice && priceInZone(offer.minimumPrice, 1, tariff);
