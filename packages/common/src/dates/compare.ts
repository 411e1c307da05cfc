import { type DateTime, dateTimeFromParts, localDateTime } from './localDateTime';

/** The day of `date` at the hour and minute of `time`. */
export const fromDateAndTime = (date: DateTime, time: DateTime) =>
  dateTimeFromParts({
    year: date.year(),
    month: date.month(),
    date: date.date(),
    hour: time.hour(),
    minute: time.minute(),
  });

export const getMax = (first: DateTime | null | undefined, second: DateTime) =>
  first?.isAfter(second) ? first : second;

/** Within the next 48 hours: false for past dates. */
export const isWithin48Hours = (date: DateTime) => {
  const hoursAhead = date.diff(localDateTime(), 'hour', true);
  return hoursAhead >= 0 && hoursAhead <= 48;
};

export const isWeekDayAndOfficeHours = (date: DateTime) =>
  date.isoWeekday() <= 5 && date.hour() >= 8 && date.hour() < 17;

/** Earliest first, in a new list. */
export const sortAscending = (dates: readonly DateTime[]) =>
  [...dates].sort((first, second) => first.valueOf() - second.valueOf());

/** Whether both lists hold the same dates, in any order. */
export const areDateTimeListsEqual = (first: readonly DateTime[], second: readonly DateTime[]) => {
  const sortedSecond = sortAscending(second);
  return (
    first.length === second.length &&
    sortAscending(first).every((date, index) => date.valueOf() === sortedSecond[index]?.valueOf())
  );
};
