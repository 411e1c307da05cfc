import { setCurrentCountry } from '../country';
import {
  areDateTimeListsEqual,
  fromDateAndTime,
  getMax,
  isWeekDayAndOfficeHours,
  isWithin48Hours,
  sortAscending,
} from './compare';
import { localDateTime } from './localDateTime';

const early = localDateTime('2026-07-01T09:00:00');
const late = localDateTime('2026-07-02T09:00:00');

afterEach(() => {
  jest.useRealTimers();
  setCurrentCountry('FR');
});

it('combines a day and a time in the time zone of the current country', () => {
  setCurrentCountry('GB');
  const joined = fromDateAndTime(late, localDateTime('2026-01-01T14:30:59'));
  expect(joined.toISOString()).toBe('2026-07-02T14:30:00.000+01:00');
});

it('returns the later of two dates', () => {
  expect(getMax(late, early)).toBe(late);
  expect(getMax(early, late)).toBe(late);
  expect(getMax(undefined, early)).toBe(early);
});

it.each([
  ['2026-03-28T12:00:00', true],
  ['2026-03-28T11:59:59', false],
  ['2026-03-30T13:00:00', true],
  ['2026-03-30T13:00:01', false],
])('across a daylight saving change, %s is within 48 hours: %s', (date, expected) => {
  jest.useFakeTimers({ now: new Date('2026-03-28T11:00:00Z') });
  expect(isWithin48Hours(localDateTime(date))).toBe(expected);
});

it.each([
  ['2026-06-29T08:00:00', true],
  ['2026-06-29T07:59:00', false],
  ['2026-07-03T16:59:00', true],
  ['2026-07-03T17:00:00', false],
  ['2026-07-04T10:00:00', false],
  ['2026-07-05T10:00:00', false],
])('%s is in office hours: %s', (date, expected) => {
  expect(isWeekDayAndOfficeHours(localDateTime(date))).toBe(expected);
});

it('sorts without mutating the given array', () => {
  const dates = [late, early];
  expect(sortAscending(dates)).toEqual([early, late]);
  expect(dates).toEqual([late, early]);
});

it('compares lists of dates in any order', () => {
  const sameAsEarly = localDateTime(early.valueOf());
  expect(areDateTimeListsEqual([early, late], [late, sameAsEarly])).toBe(true);
  expect(areDateTimeListsEqual([early], [early, early])).toBe(false);
  expect(areDateTimeListsEqual([early, early], [early, late])).toBe(false);
  expect(areDateTimeListsEqual([], [])).toBe(true);
});
