import { getCategoryTitleWithCount, removeCategory } from './basketContent';

const forPeople = (...references: string[]) =>
  references.map((reference) => ({ reference, prestations: [] }));

it.each([
  ['man', ['man', 'woman']],
  ['child', ['man', 'woman', 'man']],
])('removes the last "%s" from the basket', (removed, left) => {
  expect(removeCategory(removed, forPeople('man', 'woman', 'man'))).toEqual(forPeople(...left));
});

it('numbers people only if several book the same category', () => {
  const content = forPeople('woman', 'man', 'woman');
  expect(content.map((_, index) => getCategoryTitleWithCount(index, 'Cut', content))).toEqual([
    'Cut 1',
    'Cut',
    'Cut 2',
  ]);
});
