import type { Country } from '@tolvik/common/country';
import { addDays, weekday } from '../clock.ts';

/** Easter Sunday, by the anonymous Gregorian algorithm. */
const easter = (year: number) => {
  const a = year % 19;
  const b = Math.floor(year / 100);
  const c = year % 100;
  const moon =
    (19 * a + b - Math.floor(b / 4) - Math.floor((b - Math.floor((b + 8) / 25) + 1) / 3) + 15) % 30;
  const sunday = (32 + 2 * (b % 4) + 2 * Math.floor(c / 4) - moon - (c % 4)) % 7;
  const late = Math.floor((a + 11 * moon + 22 * sunday) / 451);
  const days = moon + sunday - 7 * late + 114;
  return `${year}-0${Math.floor(days / 31)}-${String((days % 31) + 1).padStart(2, '0')}`;
};

const french = (year: number) => {
  const sunday = easter(year);
  return [
    `${year}-01-01`,
    addDays(sunday, 1),
    `${year}-05-01`,
    `${year}-05-08`,
    addDays(sunday, 39),
    addDays(sunday, 50),
    `${year}-07-14`,
    `${year}-08-15`,
    `${year}-11-01`,
    `${year}-11-11`,
    `${year}-12-25`,
  ];
};

const firstMonday = (from: string): string => (weekday(from) === 1 ? from : firstMonday(addDays(from, 1)));

/** The two days off at Christmas, by the weekday of 25 December. Days on a weekend move to the next weekdays. */
const CHRISTMAS: Record<number, [number, number]> = { 0: [26, 27], 5: [25, 28], 6: [27, 28] };

const british = (year: number) => {
  const newYear = `${year}-01-01`;
  const [christmas, boxingDay] = CHRISTMAS[weekday(`${year}-12-25`)] ?? [25, 26];
  return [
    [0, 6].includes(weekday(newYear)) ? firstMonday(newYear) : newYear,
    addDays(easter(year), -2),
    addDays(easter(year), 1),
    firstMonday(`${year}-05-01`),
    firstMonday(`${year}-05-25`),
    firstMonday(`${year}-08-25`),
    `${year}-12-${christmas}`,
    `${year}-12-${boxingDay}`,
  ];
};

/** The holidays of that day's year and of the next year. */
export const holidays = (country: Country, day: string) => {
  const year = Number(day.slice(0, 4));
  const ofYear = country === 'GB' ? british : french;
  return [...ofYear(year), ...ofYear(year + 1)];
};
