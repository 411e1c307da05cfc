import { getAllPrestationsForCategory, getBasketCategoryPrestationsList } from '../catalogue/findPrestation';
import type { BasketCategory, Prestation, Universe } from '../catalogue/types';
import { type ComboContext, calculateReducedPrice } from './comboPrice';
import { getPriceByZoneOrPriceItself } from './priceByZone';
import type { ComboPrice, PrestationPrice, PricesByPrestation, ZoneNumber } from './types';

type Combos = { comboPrices?: ComboPrice[] | null; membershipComboPrices?: ComboPrice[] | null };
type CategoryToPrice = Combos & { basketCategory: BasketCategory; universe: Universe; zone: ZoneNumber };

/** A prestation that is no longer in the catalogue costs nothing. */
const getPrestationPriceFromUniverseCategory = (
  prestation: Prestation | undefined,
  { comboPrices, membershipComboPrices }: Combos,
  context: ComboContext,
): PrestationPrice => {
  if (!prestation) return { standard: 0, reduced: 0 };
  const { reference, prices, member_prices } = prestation;
  const standard = getPriceByZoneOrPriceItself(prices, context.zone) ?? 0;
  const membership = getPriceByZoneOrPriceItself(member_prices, context.zone);
  return {
    standard,
    reduced: calculateReducedPrice(reference, standard, comboPrices, context),
    membership,
    membershipReduced: calculateReducedPrice(reference, membership, membershipComboPrices, context),
  };
};

const getPrestationsPrices = (
  references: string[],
  { basketCategory, universe, zone, ...combos }: CategoryToPrice,
): PricesByPrestation => {
  const prestations = getBasketCategoryPrestationsList(basketCategory.reference, universe, references);
  const context = {
    categoryPrestations: getAllPrestationsForCategory(basketCategory.reference, universe),
    bookedPrestations: basketCategory.prestations,
    zone,
  };
  return Object.fromEntries(
    references.map((reference, index) => [
      reference,
      getPrestationPriceFromUniverseCategory(prestations[index], combos, context),
    ]),
  );
};

/** The price of each prestation of the category if it is added to the basket, including combo prices. */
export const getCategoryPrestationsPrices = (toPrice: CategoryToPrice) =>
  getPrestationsPrices(
    getAllPrestationsForCategory(toPrice.basketCategory.reference, toPrice.universe).map(
      ({ reference }) => reference,
    ),
    toPrice,
  );

/** Members pay the same as other customers for a prestation without a member price. */
export const addPrices = (prices: PrestationPrice[]) => {
  const add = (getPrice: (price: PrestationPrice) => number) =>
    prices.reduce((sum, price) => sum + getPrice(price), 0);
  return {
    standard: add(({ standard }) => standard),
    reduced: add(({ reduced }) => reduced),
    membership: add(({ standard, membership = standard }) => membership),
    membershipReduced: add(({ reduced, membershipReduced = reduced }) => membershipReduced),
  };
};

/** The prices of what one person books in one category. */
export const basketContentPrices = (toPrice: CategoryToPrice) => {
  const { basketCategory } = toPrice;
  const prestationsPrices = getPrestationsPrices(basketCategory.prestations, toPrice);
  return { ...basketCategory, prestationsPrices, price: addPrices(Object.values(prestationsPrices)) };
};

/** The total for one person in one category. */
export const categoryPrice = ({
  shouldUseMembershipPrice = false,
  ...toPrice
}: CategoryToPrice & { shouldUseMembershipPrice?: boolean }) => {
  const { price } = basketContentPrices(toPrice);
  return shouldUseMembershipPrice ? price.membershipReduced : price.reduced;
};
