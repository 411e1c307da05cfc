import type { PriceByZone } from '@tolvik/common/catalogue/types';
import type { Country } from '@tolvik/common/country';
import { today } from '../../clock.ts';

const BRITISH_LEVEL = 0.9;
const ZONE_LEVELS = [1, 0.95, 0.9];
const MEMBER_LEVEL = 0.75;
const LAST_YEAR_LEVEL = 0.96;

const toHalfUnit = (cents: number) => Math.round(cents / 50) * 50;

export type Tariff = { country: Country; lastYear?: boolean };

/** Prices rise each first of January. */
export const tariffOf = (country: Country, day: string): Tariff => ({
  country,
  lastYear: day.slice(0, 4) < today(country).slice(0, 4),
});

/** The price in zone 1. Only a price that is the same everywhere keeps its odd cents. */
export const priceInZone = (cents: number, zone: number, { country, lastYear }: Tariff) => {
  const level =
    (ZONE_LEVELS[zone - 1] ?? 1) * (country === 'GB' ? BRITISH_LEVEL : 1) * (lastYear ? LAST_YEAR_LEVEL : 1);
  return level === 1 ? cents : toHalfUnit(cents * level);
};

export const byZone = (cents: number, tariff: Tariff): PriceByZone =>
  ZONE_LEVELS.map((_, index) => [index + 1, priceInZone(cents, index + 1, tariff)]);

export const memberPrice = (cents: number) => toHalfUnit(cents * MEMBER_LEVEL);
