import { findIcon, UNKNOWN_ICON } from './findIcon';

const toIcon = (name: string, path: string) => ({ properties: { name }, icon: { paths: [path] } });
const selection = { icons: [toIcon('close, no', 'M1'), toIcon('no', 'M2')] };

it.each([
  ['close', 'M1'],
  ['no', 'M1'],
  ['close, no', UNKNOWN_ICON.icon.paths[0]],
  ['Close', UNKNOWN_ICON.icon.paths[0]],
])('finds "%s" by its whole name, or shows the unknown icon', (name, path) => {
  expect(findIcon(name, selection).icon.paths[0]).toBe(path);
});
