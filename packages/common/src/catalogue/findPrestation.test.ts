import { createUniverse } from '../pricing/universe.fixture';
import { findPrestation, findUniverse, getBasketCategoryPrestationsList } from './findPrestation';

const category = (reference: string, ...prestations: [reference: string, price: number][]) => ({
  reference,
  title: `Title of ${reference}`,
  funnel_title: reference,
  subcategories: prestations.map(([prestation, prices]) => ({
    reference: `${reference}_${prestation}`,
    title: prestation,
    prestations: [{ reference: prestation, title: prestation, prices }],
  })),
});

const categories = [
  category('bodycare', ['manicure', 3000], ['scrub', 5000]),
  category('party', ['scrub', 4000], ['make_up', 6000]),
];
const beauty = createUniverse('beauty', {}, { categories });

it('finds a prestation in the first category that has it, with its subcategory and category', () => {
  expect(findPrestation('scrub', beauty)).toMatchObject({
    prices: 5000,
    subcategory: {
      reference: 'bodycare_scrub',
      category: { reference: 'bodycare', title: 'Title of bodycare' },
    },
  });
  expect(findPrestation('unknown', beauty)).toBeNull();
  expect(findPrestation('scrub', undefined)).toBeNull();
});

it('finds the universe that sells a prestation', () => {
  const haircut = createUniverse('haircut', { woman: [{ reference: 'woman_cut', prices: 4500 }] });
  expect(findUniverse('make_up', [haircut, beauty])).toBe(beauty);
  expect(findUniverse('unknown', [haircut, beauty])).toBeUndefined();
});

it("looks up a basket's prestations in their own category", () => {
  const found = getBasketCategoryPrestationsList('party', beauty, ['make_up', 'manicure', 'scrub']);
  expect(found.map((prestation) => prestation?.prices)).toEqual([6000, undefined, 4000]);
  expect(getBasketCategoryPrestationsList('unknown', beauty, ['scrub'])).toEqual([undefined]);
});
