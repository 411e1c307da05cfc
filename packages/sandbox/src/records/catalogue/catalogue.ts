import type { Country } from '@tolvik/common/country';
import { beauty } from './beauty.ts';
import { childcare } from './childcare.ts';
import { cleaning } from './cleaning.ts';
import { haircut } from './haircut.ts';
import { massages } from './massage.ts';
import type { UniverseOffer } from './offer.ts';
import { sportsCoaching } from './sportsCoaching.ts';

/** In the order of the home screen. */
export const CATALOGUE: Record<Country, UniverseOffer[]> = {
  FR: [cleaning('FR'), childcare, massages, haircut, beauty, sportsCoaching],
  GB: [cleaning('GB'), massages, haircut, beauty],
};

export const findOffer = (country: Country, reference: unknown) =>
  CATALOGUE[country].find((offer) => offer.reference === reference);
