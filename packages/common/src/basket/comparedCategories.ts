import type { BasketCategoryWithPrices, PrestationPrice, PricesByPrestation } from '../pricing/types';

export type ComparedBasketCategory = BasketCategoryWithPrices & {
  /** Null when nothing changed for this person. */
  priceBeforeModification: PrestationPrice | null;
  prestationsPricesBeforeModification: PricesByPrestation | null;
};

/** Keys such as "woman 1" match the second woman of the booking with the second woman of the basket. */
const indexByPerson = (categories: BasketCategoryWithPrices[]) => {
  const counts = new Map<string, number>();
  const people = new Map<string, BasketCategoryWithPrices>();
  for (const category of categories) {
    const count = counts.get(category.reference) ?? 0;
    counts.set(category.reference, count + 1);
    people.set(`${category.reference} ${count}`, category);
  }
  return people;
};

const haveSamePrestations = (first: BasketCategoryWithPrices, second: BasketCategoryWithPrices) =>
  first.prestations.length === second.prestations.length &&
  first.prestations.every((reference, index) => reference === second.prestations[index]);

const withPricesBefore = (
  category: BasketCategoryWithPrices,
  before: BasketCategoryWithPrices | undefined,
): ComparedBasketCategory => ({
  ...category,
  priceBeforeModification: before?.price ?? null,
  prestationsPricesBeforeModification: before?.prestationsPrices ?? null,
});

const asRemoved = (category: BasketCategoryWithPrices) =>
  withPricesBefore(
    { ...category, prestations: [], prestationsPrices: {}, price: { standard: 0, reduced: 0 } },
    category,
  );

/** First the people removed from the booking, then those in the basket, with the earlier prices of modified ones. */
export const getComparedBasketCategories = (
  bookingCategories: BasketCategoryWithPrices[],
  basketCategories: BasketCategoryWithPrices[],
): ComparedBasketCategory[] => {
  const before = indexByPerson(bookingCategories);
  const after = indexByPerson(basketCategories);
  const removed = [...before].filter(([person]) => !after.has(person)).map(([, category]) => category);
  const kept = [...after].map(([person, category]) => {
    const previous = before.get(person);
    const isModified = previous && !haveSamePrestations(previous, category);
    return withPricesBefore(category, isModified ? previous : undefined);
  });
  return [...removed.map(asRemoved), ...kept];
};
