import { getBasketCategoryPrestationsList } from './basketPrestations';
import { findPrestation, findUniverse } from './findPrestation';
import type { Universe } from './types';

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

const universe = (reference: Universe['reference'], categories: Universe['categories']): Universe => ({
  reference,
  categories,
  zones: [],
  holidays: [],
  business_hours: { start: { hour: 8, minute: 0 }, end: { hour: 20, minute: 0 } },
  minimum_appointment: '2026-01-01T08:00:00',
});

const beauty = universe('beauty', [
  category('bodycare', ['manicure', 3000], ['scrub', 5000]),
  category('party', ['scrub', 4000], ['make_up', 6000]),
]);

it('finds a prestation in the first category that has it, and says where', () => {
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
  const haircut = universe('haircut', [category('woman', ['woman_cut', 4500])]);
  expect(findUniverse('make_up', [haircut, beauty])).toBe(beauty);
  expect(findUniverse('unknown', [haircut, beauty])).toBeUndefined();
});

it('reads the prestations of a basket in their own category', () => {
  const found = getBasketCategoryPrestationsList('party', beauty, ['make_up', 'manicure', 'scrub']);
  expect(found.map((prestation) => prestation?.prices)).toEqual([6000, undefined, 4000]);
  expect(getBasketCategoryPrestationsList('unknown', beauty, ['scrub'])).toEqual([undefined]);
});
