import { formatTip, isTipValid } from './tips';

it.each([
  [0, false],
  ['0', false],
  ['', false],
  ['ten', false],
  [-500, false],
  [undefined, false],
  [500, true],
  ['12.9', true],
])('accepts %j as a tip: %s', (tip, isValid) => {
  expect(isTipValid(tip)).toBe(isValid);
});

it('formats a tip without cents, and returns an empty string for invalid input', () => {
  expect(formatTip(500)).toMatch(/^5\s€$/);
  expect(formatTip('ten')).toBe('');
});
