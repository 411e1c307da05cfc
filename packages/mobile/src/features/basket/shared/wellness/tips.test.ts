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
])('takes %j for a tip: %s', (tip, isValid) => {
  expect(isTipValid(tip)).toBe(isValid);
});

it('writes a tip without cents, and nothing where there is no number', () => {
  expect(formatTip(500)).toMatch(/^5\s€$/);
  expect(formatTip('ten')).toBe('');
});
