import { getCellWidth } from './getCellWidth';

it.each([
  ['fills the row', 280, 78, 86],
  ['leaves out a column for enlarged texts', 280, 97, 135],
  ['gives a text that is wider than the row all of it', 280, 300, 280],
])('%s', (_case, rowWidth, minWidth, width) =>
  expect(getCellWidth({ rowWidth, minWidth, columns: 3, gap: 10 })).toBe(width),
);
