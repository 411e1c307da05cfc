import { isOlderVersion } from './isOlderVersion';

it.each([
  ['5.3.0', '5.10.0'],
  ['5.3.0', '6.0.0'],
  ['5.3.0-beta.2', '5.3.0-beta.10'],
  ['5.3.0-2', '5.3.0-beta'],
  ['5.3.0-beta', '5.3.0-beta.1'],
  ['5.3.0-zeta', '5.3.0'],
])('%s is older than %s, and not the other way round', (older, newer) => {
  expect(isOlderVersion(older, newer)).toBe(true);
  expect(isOlderVersion(newer, older)).toBe(false);
});

it.each(['5.3.0', '5.3.0+42', '5.4', '', '05.4.0', 'latest'])('5.3.0 is not older than "%s"', (other) => {
  expect(isOlderVersion('5.3.0', other)).toBe(false);
});
