import { hexToRgb, withOpacity } from './colorFunctions';

it.each([
  ['ea663f', [234, 102, 63]],
  ['#EA663F', [234, 102, 63]],
  ['#abc', [0, 0, 0]],
  ['#ea663f80', [0, 0, 0]],
  [' #ea663f', [0, 0, 0]],
  [undefined, [0, 0, 0]],
])('parses %s', (color, rgb) => {
  expect(hexToRgb(color)).toEqual(rgb);
});

it('writes an opacity without trailing zeros', () => {
  expect(withOpacity('#2F2F2F', 0.06)).toBe('rgba(47, 47, 47, 0.06)');
  expect(withOpacity('#ffffff', 1)).toBe('rgba(255, 255, 255, 1)');
});
