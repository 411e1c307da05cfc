import {
  canIncludePrestation,
  shouldNotRemovePrestation,
  updateBasketContentByIndex,
} from './prestationSelection';

type Case = [category: string, before: string[], tapped: string, after: string[]];

const afterTap = (isAdding: boolean, category: string, prestations: string[], tapped: string) => {
  const neighbour = { reference: 'woman', prestations: ['woman_cut'] };
  const content = [neighbour, { reference: category, prestations }];
  const [untouched, changed] = updateBasketContentByIndex(1, tapped, isAdding, content);
  expect(untouched).toBe(neighbour);
  return changed?.prestations;
};

it.each<Case>([
  ['woman', [], 'woman_color', ['woman_color', 'woman_shampoo']],
  ['woman', [], 'woman_streaks', ['woman_streaks', 'woman_shampoo', 'haircare_patina']],
  ['man', ['man_shampoo'], 'man_color', ['man_shampoo', 'man_color']],
  // A manicure is suggested if the customer adds gel polish, but not if a rule adds it.
  ['bodycare', [], 'french_supplement_hands', ['french_supplement_hands', 'hands_gel_nail_polish']],
  ['bodycare', ['nail_polish'], 'baby_boomer_hands', ['nail_polish', 'baby_boomer_hands']],
  ['bodycare', [], 'hands_gel_nail_polish', ['hands_gel_nail_polish', 'manicure']],
  [
    'bodycare',
    ['pedicure_full'],
    'feet_permanent_nail_polish',
    ['pedicure_full', 'feet_permanent_nail_polish'],
  ],
  ['massage_woman', [], 'eye_care', []],
  ['child', [], 'child_cut', ['child_cut']],
])('in the category "%s", a basket of %j plus %s becomes %j', (category, before, added, after) => {
  expect(afterTap(true, category, before, added)).toEqual(after);
});

it.each<Case>([
  ['woman', ['woman_color', 'woman_shampoo'], 'woman_shampoo', ['woman_color', 'woman_shampoo']],
  [
    'woman',
    ['woman_streaks', 'woman_shampoo', 'haircare_patina'],
    'haircare_patina',
    ['woman_streaks', 'woman_shampoo'],
  ],
  ['massage', ['radiance_care', 'eye_care'], 'radiance_care', []],
  ['recurring', ['spot_house_cleaning', 'house_cleaning_products'], 'spot_house_cleaning', []],
])('in the category "%s", a basket of %j minus %s becomes %j', (category, before, removed, after) => {
  expect(afterTap(false, category, before, removed)).toEqual(after);
});

it('allows eye care only together with a face care', () => {
  expect(canIncludePrestation('eye_care', { reference: 'massage', prestations: ['relaxing'] })).toBe(false);
  expect(canIncludePrestation('eye_care', { reference: 'massage', prestations: ['radiance_care'] })).toBe(
    true,
  );
});

it.each([
  ['manicure', ['manicure', 'hands_gel_nail_polish'], true],
  ['manicure', ['manicure', 'feet_permanent_nail_polish'], false],
  ['pedicure', ['pedicure', 'feet_permanent_nail_polish'], true],
  ['hands_gel_nail_polish', ['manicure', 'hands_gel_nail_polish'], false],
])('asks for confirmation before it removes %s from %j: %s', (prestation, prestations, expected) => {
  expect(shouldNotRemovePrestation(prestation, { reference: 'bodycare', prestations })).toBe(expected);
});
