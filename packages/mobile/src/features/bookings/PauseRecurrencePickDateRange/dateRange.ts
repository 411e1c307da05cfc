import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getDefaultAppointmentMaxDate } from '@tolvik/common/slots/bookableDates';

export type DateRange = { startDate?: DateTime; endDate?: DateTime };

/** A later day ends the range. Any other tap starts a new range, because a range has at least two days. */
export const chooseDay = ({ startDate, endDate }: DateRange, day: DateTime): DateRange =>
  startDate && !endDate && day.isAfter(startDate, 'day') ? { startDate, endDate: day } : { startDate: day };

type Limits = Pick<DateRange, 'startDate'> & { maxDaysInRange?: number };

/** The last day that the customer can choose. */
export const getMaxDate = ({ startDate, maxDaysInRange }: Limits) => {
  const lastDay = getDefaultAppointmentMaxDate();
  if (!startDate || !maxDaysInRange) return lastDay;
  const endOfRange = startDate.add(maxDaysInRange, 'day').startOf('day');
  return endOfRange.isAfter(lastDay) ? lastDay : endOfRange;
};
