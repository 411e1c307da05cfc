import { localDateTime } from '../dates/localDateTime';
import { cleaningOrder, haircutPotential } from './booking.fixture';
import {
  getMarkersForDateRange,
  getMarkersForDay,
  getMarkersFromBooking,
  isDateOfOrderRecurrence,
} from './calendarMarkers';

const isPrimary = { isPrimary: true };
const isSecondary = { isSecondary: true };
const monday = localDateTime('2026-12-07T10:00:00');

it.each([
  [1, ['2026-12-14', '2026-12-21', '2026-12-28']],
  [0.5, ['2026-12-21', '2027-01-04', '2027-01-18']],
  [0.25, ['2027-01-04', '2027-02-01', '2027-03-01']],
  [2, []],
  [null, []],
])('marks the next sessions of a booking with the recurrence %s', (weeklyRecurrence, nextDays) => {
  expect(getMarkersForDay({ day: monday, weeklyRecurrence })).toEqual({
    '2026-12-07': isPrimary,
    ...Object.fromEntries(nextDays.map((day) => [day, isSecondary])),
  });
});

it('marks the other sessions and the new day of the modified one', () => {
  const newSelectedDate = localDateTime('2026-07-15T00:00:00');
  const others = { '2026-06-29': isSecondary, '2026-07-27': isSecondary };
  expect(getMarkersFromBooking({ booking: cleaningOrder })).toEqual({ ...others, '2026-07-13': isPrimary });
  expect(getMarkersFromBooking({ booking: cleaningOrder, newSelectedDate })).toEqual({
    ...others,
    '2026-07-15': isPrimary,
  });
});

it.each([
  ['2026-07-27', true],
  ['2026-07-13', false],
  ['2026-07-14', false],
])('knows whether another session is on %s: %s', (day, isTaken) => {
  const selectedDate = localDateTime(day);
  expect(isDateOfOrderRecurrence({ booking: cleaningOrder, selectedDate })).toBe(isTaken);
  expect(isDateOfOrderRecurrence({ booking: haircutPotential, selectedDate })).toBe(false);
});

it.each([
  ['2026-03-28', '2026-03-30', ['2026-03-28', '2026-03-29', '2026-03-30']],
  ['2026-03-28', undefined, ['2026-03-28']],
  ['2026-03-30', '2026-03-28', []],
  [undefined, '2026-03-28', []],
])('marks the days from %s to %s', (start, end, days) => {
  const startDate = start ? localDateTime(start) : undefined;
  const endDate = end ? localDateTime(end) : undefined;
  expect(Object.keys(getMarkersForDateRange({ startDate, endDate }))).toEqual(days);
});
