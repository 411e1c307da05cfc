import { getI18nLocale } from '../texts/translate';
import { formatStandardDate } from './formatDate';
import {
  type DateTime,
  type DateTimeInput,
  localDateTime,
  parseDateTime,
  utcDateTime,
} from './localDateTime';

const STANDARD_TIME_FORMAT = 'HH:mm';
const PATTERNS = {
  fr: { time_default: 'HH[h]mm' },
  en: { time_default: STANDARD_TIME_FORMAT },
};

export type TimeFormat = keyof typeof PATTERNS.fr;

export const getStandardTimeFormat = () => STANDARD_TIME_FORMAT;

export const formatTime = (date: DateTimeInput, format: TimeFormat = 'time_default') =>
  localDateTime(date).format(PATTERNS[getI18nLocale()][format]);

export const formatStandardTime = (date: DateTimeInput) => localDateTime(date).format(STANDARD_TIME_FORMAT);

const readTimeOn = (day: string, time: string) => parseDateTime(`${day} ${time}`, 'YYYY-MM-DD HH:mm');

/** "HH:mm" today. "24:00" is the midnight that ends the day; any other form gives an invalid value. */
export const parseTime = (time: string) => readTimeOn(formatStandardDate(localDateTime()), time);

/** The same day at another time ("HH:mm"). */
export const setTime = (date: DateTime, time: string) => {
  // Today may lack the hour that its clock change skips; this day has them all.
  const clock = readTimeOn('2000-01-01', time);
  if (!clock.isValid()) return clock;
  return date.set({ hour: clock.hour(), minute: clock.minute(), second: 0, millisecond: 0 });
};

/** Counts that reach a day show what exceeds it, as a clock would. */
export const formatDurationInSecondsToHoursMinutes = (seconds?: number | string | null) => {
  const wholeSeconds = Number.parseInt(String(seconds), 10);
  return wholeSeconds ? formatTime(utcDateTime(wholeSeconds * 1000)) : '';
};

/** Counts the hours on past a day, unlike a clock: "26:00". What has begun is in "00:00". */
export const formatTimeLeft = (seconds: number) => {
  const left = Math.max(0, seconds);
  const hours = String(Math.floor(left / 3600)).padStart(2, '0');
  return formatTime(utcDateTime(left * 1000)).replace(/^\d+/, hours);
};
