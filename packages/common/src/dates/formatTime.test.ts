import { setCurrentCountry } from '../country';
import { setI18nConfig } from '../texts/translate';
import {
  formatDurationInSecondsToHoursMinutes,
  formatTime,
  formatTimeLeft,
  parseTime,
  setTime,
} from './formatTime';
import { localDateTime } from './localDateTime';

beforeEach(() => setI18nConfig({ translations: { fr: {}, en: {} }, locale: 'fr' }));
afterEach(() => {
  jest.useRealTimers();
  setCurrentCountry('FR');
});

it('formats times in French and English', () => {
  expect(formatTime('2025-12-05T09:05:00')).toBe('09h05');
  setI18nConfig({ translations: { fr: {}, en: {} }, locale: 'en' });
  expect(formatTime('2025-12-05T09:05:00')).toBe('09:05');
});

it.each([
  ['FR', '2026-07-01T22:30:00Z', '2026-07-02T09:30:00.000+02:00'],
  ['GB', '2026-07-01T22:30:00Z', '2026-07-01T09:30:00.000+01:00'],
])('parses a time as today in %s', (country, now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  setCurrentCountry(country);
  expect(parseTime('09:30').toISOString()).toBe(expected);
});

it('parses "24:00" as midnight at the end of the day', () => {
  jest.useFakeTimers({ now: new Date('2026-07-01T12:00:00Z') });
  expect(parseTime('24:00').toISOString()).toBe('2026-07-02T00:00:00.000+02:00');
});

it.each(['9:30', '09h30', '09:60', '', '09:30 '])('rejects the time "%s"', (text) => {
  expect(parseTime(text).isValid()).toBe(false);
  expect(setTime(localDateTime(), text).isValid()).toBe(false);
});

it('sets a time that does not exist today because of a daylight saving change', () => {
  jest.useFakeTimers({ now: new Date('2026-03-29T10:00:00Z') });
  const nextDay = localDateTime('2026-03-30T18:45:12.345');
  expect(setTime(nextDay, '02:30').toISOString()).toBe('2026-03-30T02:30:00.000+02:00');
});

it.each([
  ['2026-03-29T00:15:00', '2026-03-29T14:30:00.000+02:00'],
  ['2026-10-25T00:15:00', '2026-10-25T14:30:00.000+01:00'],
])('sets a time after the daylight saving change of the day %s', (start, expected) => {
  expect(setTime(localDateTime(start), '14:30').toISOString()).toBe(expected);
});

it('keeps the time zone of the date', () => {
  const inParis = localDateTime('2026-07-01T09:00:00');
  setCurrentCountry('GB');
  expect(setTime(inParis, '14:30').toISOString()).toBe('2026-07-01T14:30:00.000+02:00');
});

it.each([
  [5400, '01h30'],
  ['5400', '01h30'],
  [90_000, '01h00'],
  [-3600, '23h00'],
  [0, ''],
  ['', ''],
  [undefined, ''],
])('formats a duration of %s seconds as "%s"', (seconds, expected) => {
  expect(formatDurationInSecondsToHoursMinutes(seconds)).toBe(expected);
});

it.each([
  [5.5 * 3600, '05h30'],
  [26 * 3600 + 59, '26h00'],
  [59, '00h00'],
  [-600, '00h00'],
])('formats %s remaining seconds as %s', (seconds, expected) => {
  expect(formatTimeLeft(seconds)).toBe(expected);
});
