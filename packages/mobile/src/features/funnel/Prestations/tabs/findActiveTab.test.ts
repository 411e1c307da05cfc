import { findActiveTab } from './findActiveTab';

const HEADERS = 40;
const SECTIONS = new Map([
  [0, 40],
  [1, 640],
  [2, 1240],
]);

it.each([
  ['at the start', 0, 0],
  ['just above the second', 599, 0],
  ['with the second under the headers', 600, 1],
  ['at the end, which comes before the top of a short last one', 880, 2],
])('finds the section in sight %s', (_, y, tab) => {
  const scroll = {
    contentOffset: { x: 0, y },
    contentSize: { width: 390, height: 1400 },
    layoutMeasurement: { width: 390, height: 500 },
  };
  expect(findActiveTab(scroll, SECTIONS, HEADERS)).toBe(tab);
});
