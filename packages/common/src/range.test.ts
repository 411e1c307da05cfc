import { range } from './range';

it.each([
  [range(3), [0, 1, 2]],
  [range(1, 4), [1, 2, 3]],
  [range(2, 10, 3), [2, 5, 8]],
  [range(4, 1), []],
])('gives %j', (numbers, expected) => {
  expect(numbers).toEqual(expected);
});
