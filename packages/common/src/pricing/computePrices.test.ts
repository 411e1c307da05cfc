import { regularCleaning } from '../bookings/booking.fixture';
import { CLEANING_RECURRING, type UniverseReference } from '../catalogue/references';
import { computePrices } from './computePrices';
import { getTotalPriceToPay } from './getTotalPriceToPay';
import { createUniverse } from './universe.fixture';

const cleaningPrestation = {
  ...regularCleaning,
  pricing: { user_price: 3000, user_price_after_tax: 1500, member_price: 2500, member_price_after_tax: 1250 },
};

/** In the catalogue, an hour or a prestation costs 20.00, and 18.00 for members. */
it.each<[UniverseReference, chosen: typeof cleaningPrestation | undefined, toPay: number, asMember: number]>([
  ['haircut', undefined, 2000, 1800],
  ['massage', undefined, 2000, 1800],
  ['beauty', undefined, 2000, 1800],
  ['sports_coaching', undefined, 2000, 1800],
  ['childcare', undefined, 6000, 6000],
  ['cleaning', undefined, 6000, 5400],
  ['cleaning', cleaningPrestation, 9000, 7500],
])('prices three hours of %s', (reference, chosen, toPay, asMember) => {
  const prices = computePrices({
    universe: createUniverse(reference, {
      any: [{ reference: CLEANING_RECURRING, prices: 2000, member_prices: 1800 }],
    }),
    zone: 1,
    basketContent: [{ reference: 'any', prestations: [CLEANING_RECURRING] }],
    cleaningPrestation: chosen,
    duration: 180,
  });
  expect(getTotalPriceToPay({ prices, hasMembership: false })).toBe(toPay);
  expect(getTotalPriceToPay({ prices, hasMembership: true })).toBe(asMember);
});
