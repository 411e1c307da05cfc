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

type TimeFormat = keyof typeof PATTERNS.fr;

export const getStandardTimeFormat = () => STANDARD_TIME_FORMAT;

export const formatTime = (date: DateTimeInput, format: TimeFormat = 'time_default') =>
  localDateTime(date).format(PATTERNS[getI18nLocale()][format]);

export const formatStandardTime = (date: DateTimeInput) => localDateTime(date).format(STANDARD_TIME_FORMAT);

const parseTimeOn = (day: string, time: string) => parseDateTime(`${day} ${time}`, 'YYYY-MM-DD HH:mm');

/** Parses "HH:mm" as a time of today. "24:00" is midnight at the end of the day. Other formats give an invalid date. */
export const parseTime = (time: string) => parseTimeOn(formatStandardDate(localDateTime()), time);

/** The same day at another time ("HH:mm"). */
export const setTime = (date: DateTime, time: string) => {
  // Parsed on 1 January, because a daylight saving change can make an hour of today missing.
  const clock = parseTimeOn('2000-01-01', time);
  if (!clock.isValid()) return clock;
  return date.set({ hour: clock.hour(), minute: clock.minute(), second: 0, millisecond: 0 });
};

/** Starts again from 0 after 24 hours, like a clock. */
export const formatDurationInSecondsToHoursMinutes = (seconds?: number | string | null) => {
  const wholeSeconds = Number.parseInt(String(seconds), 10);
  return wholeSeconds ? formatTime(utcDateTime(wholeSeconds * 1000)) : '';
};

/** Can exceed 24 hours: "26:00". Negative values give "00:00". */
export const formatTimeLeft = (seconds: number) => {
  const left = Math.max(0, seconds);
  const hours = String(Math.floor(left / 3600)).padStart(2, '0');
  return formatTime(utcDateTime(left * 1000)).replace(/^\d+/, hours);
};
