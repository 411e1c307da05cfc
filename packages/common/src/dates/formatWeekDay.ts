import { dateTimeFromParts } from './localDateTime';
import { DAY_MINOR_FORMAT } from './weekDays';

/** "lundi" for 1. Accepts both 0 and 7 for Sunday. */
export const formatWeekDay = (index: number) => {
  const firstSunday = dateTimeFromParts({ year: 2023, month: 0, date: 1 });
  return firstSunday.add(index, 'day').format(DAY_MINOR_FORMAT);
};
