import { getAllBasketPrestations } from '../catalogue/basketContent';
import { findPrestation } from '../catalogue/findPrestation';
import { CLEANING_PRODUCTS, CLEANING_RECURRING, CLEANING_SPOT } from '../catalogue/references';
import type { BasketContent, PriceByZone } from '../catalogue/types';
import { isCountryGB } from '../country';
import { computeCleaningAmounts, getCleaningHours } from './cleaningAmounts';
import { getPriceByZoneOrPriceItself } from './priceByZone';
import { roundAmounts } from './roundAmounts';
import { getPriceAfterTax } from './taxCredit';
import type { CleaningPrices, HourlyAppointment, ZoneNumber } from './types';

export type CatalogueCleaning = HourlyAppointment & { basketContent: BasketContent; zone: ZoneNumber };

/** Uses the prices of the catalogue, until the customer has chosen a cleaning prestation with its own prices. */
export const computeCleaningPrices = (basket: CatalogueCleaning): CleaningPrices => {
  const { universe, basketContent, zone, duration } = basket;
  const booked = getAllBasketPrestations(basketContent);
  const find = (...references: string[]) =>
    findPrestation(
      booked.find((reference) => references.includes(reference)),
      universe,
    );
  const inZone = (price?: PriceByZone | null) => getPriceByZoneOrPriceItself(price, zone);

  const cleaning = find(CLEANING_RECURRING, CLEANING_SPOT);
  const prestationHourlyPrice = inZone(cleaning?.prices) ?? 0;
  const memberPrestationHourlyPrice = inZone(cleaning?.member_prices) ?? prestationHourlyPrice;
  const productPrestationHourlyPrice = inZone(find(CLEANING_PRODUCTS)?.prices) ?? 0;
  const hourlyPriceReduction = prestationHourlyPrice - memberPrestationHourlyPrice;

  const priceWithProducts = (cleaningPrice: number) => ({
    ...computeCleaningAmounts(
      cleaningPrice + productPrestationHourlyPrice,
      (price) => (isCountryGB() ? price : getPriceAfterTax(price)),
      basket,
    ),
    ...roundAmounts({ prestationHourlyPrice: cleaningPrice, productPrestationHourlyPrice }),
  });

  return {
    kind: 'cleaning',
    ...priceWithProducts(prestationHourlyPrice),
    membership: {
      ...priceWithProducts(memberPrestationHourlyPrice),
      ...roundAmounts({
        hourlyPriceReduction,
        reduction: hourlyPriceReduction * getCleaningHours(duration),
      }),
    },
  };
};
