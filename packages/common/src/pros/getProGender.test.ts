import { getProGender } from './getProGender';

it.each([
  [3, 'cleaning', 'man', 'woman'],
  [2, 'cleaning', 'woman', 'man'],
  [2, 'massage', 'dont_care', 'man'],
  [3, 'massage', 'man', 'man'],
  [2, 'massage', null, 'woman'],
] as const)('marker %i of %s with the preference "%s" is a %s', (marker, universe, preference, drawn) => {
  expect(getProGender(marker, universe, preference)).toBe(drawn);
});
