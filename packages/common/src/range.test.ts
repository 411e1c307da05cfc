import { range } from './range';

it.each([
  ['range(3)', range(3), [0, 1, 2]],
  ['range(1, 4)', range(1, 4), [1, 2, 3]],
  ['range(2, 10, 3)', range(2, 10, 3), [2, 5, 8]],
  ['range(4, 1)', range(4, 1), []],
])('%s gives %j', (_, numbers, expected) => {
  expect(numbers).toEqual(expected);
});
