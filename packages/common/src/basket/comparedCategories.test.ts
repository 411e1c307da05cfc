/*
 * Checks how the people of a booking are paired with those of the basket. Prices are 1000 per
 * prestation, so a row reads: person, number of prestations, price now, price before.
 */
import type { BasketCategoryWithPrices } from '../pricing/types';
import { getComparedBasketCategories } from './comparedCategories';

const person = (reference: string, ...prestations: string[]): BasketCategoryWithPrices => {
  const price = { standard: 1000 * prestations.length, reduced: 1000 * prestations.length };
  return { reference, prestations, prestationsPrices: { all: price }, price };
};

const compare = (before: BasketCategoryWithPrices[], after: BasketCategoryWithPrices[]) =>
  getComparedBasketCategories(before, after).map(
    ({ reference, prestations, price, priceBeforeModification }) => [
      reference,
      prestations.length,
      price.standard,
      priceBeforeModification?.standard,
    ],
  );

// Both women share a reference and are paired by position. The second has no counterpart, so she
// is listed with a price of 0 and her earlier 2000.
it('lists removed people first, with their earlier price', () => {
  const before = [person('woman', 'cut'), person('woman', 'color', 'cut')];
  expect(compare(before, [person('woman', 'cut')])).toEqual([
    ['woman', 0, 0, 2000],
    ['woman', 1, 1000, undefined],
  ]);
});

// The woman's price stays at 2000, but streaks replace color, so she still counts as modified.
it('gives the earlier price of people whose prestations changed', () => {
  const before = [person('man', 'cut'), person('woman', 'cut', 'color')];
  const after = [person('woman', 'cut', 'streaks'), person('man', 'cut', 'beard'), person('child', 'cut')];
  expect(compare(before, after)).toEqual([
    ['woman', 2, 2000, 2000],
    ['man', 2, 2000, 1000],
    ['child', 1, 1000, undefined],
  ]);
});
