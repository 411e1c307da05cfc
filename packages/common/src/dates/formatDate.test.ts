import { setCurrentCountry } from '../country';
import { setI18nConfig } from '../texts/translate';
import { type DateFormat, formatDate, formateDateForAPI, formatStandardDate } from './formatDate';
import { formatWeekDay } from './formatWeekDay';
import { localDateTime } from './localDateTime';
import { setDateLocale } from './setDateLocale';
import { ISO_WEEK_DAYS, WEEK_DAYS } from './weekDays';

const setLanguage = (locale: 'fr' | 'en') => {
  setI18nConfig({ translations: { fr: {}, en: {} }, locale });
  setDateLocale();
};

afterEach(() => setCurrentCountry('FR'));

it.each<[DateFormat, string, string]>([
  ['date_default', '05/12/2025', '05/12/2025'],
  ['date_day_month_year_short', '5 déc. 2025', '5 Dec 2025'],
  ['date_weekday_plural', 'vendredis', 'Fridays'],
  ['date_weekday_plural_at', 'les vendredis à', 'Fridays at'],
  ['date_weekday_day_month_short_at', 'ven. 5 déc. à', 'Fri 5 Dec at'],
  ['datetime_weekday_at_time', 'vendredi à 14h30', 'Friday at 14:30'],
  [
    'datetime_weekday_day_month_year_at_time',
    'vendredi 5 décembre 2025 à 14h30',
    'Friday 5 December 2025 at 14:30',
  ],
  ['datetime_weekday_day_month_at_time_short', 'ven. 5 déc. à 14h30', 'Fri 5 Dec at 14:30'],
  ['datetime_timestamp', '2025-12-05T14:30:00', '2025-12-05T14:30:00'],
])('formats %s in French and English', (format, french, english) => {
  const appointment = localDateTime('2025-12-05T14:30:00');
  setLanguage('fr');
  expect(formatDate(appointment, format)).toBe(french);
  setLanguage('en');
  expect(formatDate(appointment, format)).toBe(english);
});

it.each<[DateFormat, string, string]>([
  ['date_day_month', '1er avril', '1 April'],
  ['date_weekday_day_month_short', 'mer. 1er avr.', 'Wed 1 Apr'],
  ['datetime_weekday_day_month_at_time_short', 'mer. 1er avr. à 11h01', 'Wed 1 Apr at 11:01'],
  ['date_default', '01/04/2026', '01/04/2026'],
  ['datetime_api_timestamp', '2026-04-01 11:01:00', '2026-04-01 11:01:00'],
])('formats the first day of a month in %s', (format, french, english) => {
  setLanguage('fr');
  expect(formatDate('2026-04-01T11:01:00', format)).toBe(french);
  setLanguage('en');
  expect(formatDate('2026-04-01T11:01:00', format)).toBe(english);
});

it('names the weekdays with Sunday as 0 and as 7', () => {
  setLanguage('en');
  const names = WEEK_DAYS.map(({ name }) => name);
  for (const days of [WEEK_DAYS, ISO_WEEK_DAYS]) {
    expect(days.map(({ index }) => formatWeekDay(index).toLowerCase())).toEqual(names);
  }
});

it.each([
  ['FR', '2026-03-29T00:59:00Z', '2026-03-29 01:59:00'],
  ['FR', '2026-03-29T01:00:00Z', '2026-03-29 03:00:00'],
  ['FR', '2026-10-24T22:30:00Z', '2026-10-25 00:30:00'],
  ['GB', '2026-03-29T01:00:00Z', '2026-03-29 02:00:00'],
  ['GB', '2026-10-24T22:30:00Z', '2026-10-24 23:30:00'],
])('sends the server the local time of %s at %s', (country, instant, expected) => {
  setCurrentCountry(country);
  expect(formateDateForAPI(instant)).toBe(expected);
  expect(formateDateForAPI(new Date(instant))).toBe(expected);
  expect(formatStandardDate(instant)).toBe(expected.slice(0, 10));
});
