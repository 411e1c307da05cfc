import { type DateTime, localDateTime } from './localDateTime';

/**
 * Dates and times as plain numbers: faster than date objects where every time slot of every pro is checked.
 * They count wall-clock time, so every day has 1440 minutes, even with a daylight saving change.
 */
export const MINUTES_IN_DAY = 24 * 60;
const MILLISECONDS_IN_MINUTE = 60_000;
const TEXT_WITHOUT_OFFSET = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d:\d\d$/;

export const toMinuteOfDay = ({ hour, minute }: { hour: number; minute: number }) => hour * 60 + minute;

export const getMinuteOfDay = (date: DateTime) => toMinuteOfDay({ hour: date.hour(), minute: date.minute() });

/** Days since 1 January 1970. */
export const getDayNumber = (date: DateTime) =>
  Date.UTC(date.year(), date.month(), date.date()) / MILLISECONDS_IN_MINUTE / MINUTES_IN_DAY;

/** Wall-clock minutes since 1970. Most dates from the server have no UTC offset: parsing these directly is much faster. */
export const parseClockMinutes = (text: string) => {
  if (TEXT_WITHOUT_OFFSET.test(text)) {
    return Math.floor(Date.parse(`${text.replace(' ', 'T')}Z`) / MILLISECONDS_IN_MINUTE);
  }
  const date = localDateTime(text);
  return getDayNumber(date) * MINUTES_IN_DAY + getMinuteOfDay(date);
};

/** "08:30" gives 510. */
export const parseMinuteOfDay = (time: string) =>
  toMinuteOfDay({ hour: Number(time.slice(0, 2)), minute: Number(time.slice(3, 5)) });

/** 510 gives "08:30". Starts again after a whole day: 1470 gives "00:30". */
export const formatMinuteOfDay = (minutes: number) => {
  const minute = minutes % MINUTES_IN_DAY;
  return `${String(Math.floor(minute / 60)).padStart(2, '0')}:${String(minute % 60).padStart(2, '0')}`;
};
