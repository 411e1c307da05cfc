import { dateTimeFromParts } from './localDateTime';
import { DAY_MINOR_FORMAT } from './weekDays';

/** "lundi" for 1. Sunday is 0 or 7: both ways of counting the days are understood. */
export const formatWeekDay = (index: number) => {
  const firstSunday = dateTimeFromParts({ year: 2023, month: 0, date: 1 });
  return firstSunday.add(index, 'day').format(DAY_MINOR_FORMAT);
};
