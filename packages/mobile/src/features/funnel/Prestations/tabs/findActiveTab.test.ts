import { findActiveTab } from './findActiveTab';

const HEADERS = 40;
const SECTIONS = new Map([
  [0, 40],
  [1, 640],
  [2, 1240],
]);

it.each([
  ['at the start', 0, 0],
  ['just before the second section reaches the headers', 599, 0],
  ['when the second section reaches the headers', 600, 1],
  ['at the end of the list, even if the last section is too short to reach the headers', 880, 2],
])('finds the active tab %s', (_, y, tab) => {
  const scroll = {
    contentOffset: { x: 0, y },
    contentSize: { width: 390, height: 1400 },
    layoutMeasurement: { width: 390, height: 500 },
  };
  expect(findActiveTab(scroll, SECTIONS, HEADERS)).toBe(tab);
});
