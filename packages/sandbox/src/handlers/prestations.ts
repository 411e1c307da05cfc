/*
 * Serves the catalogue of house cleanings with their options, prices and suggested durations. The
 * country of the call and the zone in the query make up the price: `priceInZone` adapts the
 * catalogue price first, and the tax credit is applied to that result. The converters for
 * cleanings and options are exported, so other modules can show the same prices.
 */
import type { CleaningPrestation, PrestationOption } from '@tolvik/common/catalogue/types';
import { type Handlers, notFound } from '../http/response.ts';
import { type Multilingual, sandboxUrl, text } from '../http/text.ts';
import { CLEANING_OPTIONS, HOUSE_CLEANINGS, type HouseCleaning } from '../records/catalogue/cleaning.ts';
import { priceInZone, type Tariff } from '../records/catalogue/prices.ts';

/** The French state pays half of the price. */
const afterTaxCredit = (price: number, { country }: Tariff) => (country === 'FR' ? price / 2 : price);

/**
 * The prices for members and for others go through the same two steps. If the price in the zone is
 * 3000, the price after tax is 1500 in France and still 3000 elsewhere.
 */
export const toCleaningPrestation = (
  cleaning: HouseCleaning,
  zone: number,
  tariff: Tariff,
): Multilingual<CleaningPrestation> => {
  const userPrice = priceInZone(cleaning.price, zone, tariff);
  const memberPrice = priceInZone(cleaning.memberPrice, zone, tariff);
  return {
    reference: cleaning.reference,
    title: cleaning.title,
    content: cleaning.content,
    image_url: sandboxUrl(`/pictures/cleanings/${cleaning.reference}.png`),
    is_popular: cleaning.popular,
    is_recurrent: cleaning.recurrent,
    pricing: {
      user_price: userPrice,
      user_price_after_tax: afterTaxCredit(userPrice, tariff),
      member_price: memberPrice,
      member_price_after_tax: afterTaxCredit(memberPrice, tariff),
    },
  };
};

/**
 * Options cost the same for members and for others, and their pricing has no amount after tax.
 */
export const cleaningOptions = (zone: number, tariff: Tariff): Multilingual<PrestationOption>[] =>
  CLEANING_OPTIONS.map(({ price, ...option }) => {
    // The catalogue price is taken out of the option above, so that only the price for this zone
    // reaches the app.
    const inZone = priceInZone(price, zone, tariff);
    return { ...option, pricing: { user_price: inZone, member_price: inZone } };
  });

/** Without a list of cleanings, the options of every cleaning match. */
const isOptionOf = (cleanings: string[], option: string) =>
  HOUSE_CLEANINGS.filter(({ reference }) => cleanings.length === 0 || cleanings.includes(reference)).some(
    ({ options }) => options.some((offered) => offered === option),
  );

/** The hint under a duration: the size of home that it suits, to the nearest 5 square metres. */
const hint = (minutes: number) => {
  // Each 12 minutes count for 5 square metres: 120 minutes give 10 * 5 = 50, and 150 minutes give
  // 12.5, rounded to 13, and so 65.
  const squareMetres = Math.round(minutes / 12) * 5;
  return text(
    `Convient à un logement d’environ ${squareMetres} m²`,
    `Suits a home of about ${squareMetres} square metres`,
  );
};

/**
 * A zone that is missing, zero or not a number counts as zone 1. A universe other than cleaning
 * gives an empty list and no error. The `prestations` parameter can be absent, a single reference
 * or a list of them, and wrapping and flattening it turns all three into a list.
 */
export const prestations: Handlers = {
  'GET /customer/prestations': ({ country, query }) => ({
    data:
      query.universe === 'cleaning'
        ? HOUSE_CLEANINGS.filter(({ countries }) => countries.includes(country)).map((cleaning) =>
            toCleaningPrestation(cleaning, Number(query.zone) || 1, { country }),
          )
        : [],
  }),

  'GET /customer/prestations/:reference/durations': ({ params }) => {
    // Looked up by reference alone, so the durations don't depend on the country, unlike the list
    // of cleanings.
    const cleaning = HOUSE_CLEANINGS.find(({ reference }) => reference === params.reference);
    if (!cleaning) {
      throw notFound(text('Cette prestation n’existe pas', 'There is no such service'));
    }
    return { data: cleaning.durations.map((duration) => ({ duration, hint: hint(duration) })) };
  },

  'GET /customer/options': ({ country, query }) => ({
    data:
      query.universe === 'cleaning'
        ? cleaningOptions(Number(query.zone) || 1, { country }).filter(({ reference }) =>
            isOptionOf([query.prestations ?? []].flat(), String(reference)),
          )
        : [],
  }),
};
