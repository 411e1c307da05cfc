import { type DateTime, localDateTime } from './localDateTime';

/**
 * Days and times as plain numbers, for what is computed for every slot of every pro. They count what a clock on
 * the wall shows, so every day has as many minutes, also when the clocks change.
 */
export const MINUTES_IN_DAY = 24 * 60;
const MILLISECONDS_IN_MINUTE = 60_000;
const TEXT_WITHOUT_OFFSET = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d:\d\d$/;

export const toMinuteOfDay = ({ hour, minute }: { hour: number; minute: number }) => hour * 60 + minute;

export const getMinuteOfDay = (date: DateTime) => toMinuteOfDay({ hour: date.hour(), minute: date.minute() });

/** Consecutive days have consecutive numbers. */
export const getDayNumber = (date: DateTime) =>
  Date.UTC(date.year(), date.month(), date.date()) / MILLISECONDS_IN_MINUTE / MINUTES_IN_DAY;

/** Of the marketplace's date-times, most carry no offset: reading those as they stand is many times faster. */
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

/** 510 gives "08:30"; minutes beyond midnight are those of the next day. */
export const formatMinuteOfDay = (minutes: number) => {
  const minute = minutes % MINUTES_IN_DAY;
  return `${String(Math.floor(minute / 60)).padStart(2, '0')}:${String(minute % 60).padStart(2, '0')}`;
};
