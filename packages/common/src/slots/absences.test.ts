import { localDateTime } from '../dates/localDateTime';
import { isAbsent } from './absences';

const pro = { absences: [{ off_from: '2026-03-03', off_until: '2026-03-05' }] };

it.each([
  ['2026-03-02T23:59:59', false],
  ['2026-03-03T00:00:00', true],
  ['2026-03-05T23:59:00', true],
  ['2026-03-06T00:00:00', false],
])('a pro with days off from the 3rd to the 5th is absent on %s: %s', (date, expected) => {
  expect(isAbsent(pro, localDateTime(date))).toBe(expected);
});

it('is not absent without a list of absences', () => {
  expect(isAbsent({ absences: null }, localDateTime('2026-03-03'))).toBe(false);
});
