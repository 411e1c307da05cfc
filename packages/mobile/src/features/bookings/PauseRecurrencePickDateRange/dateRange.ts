import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getDefaultAppointmentMaxDate } from '@tolvik/common/slots/bookableDates';

export type DateRange = { startDate?: DateTime; endDate?: DateTime };

/** A later day ends the range. Any other tap starts a new range, because a range has at least two days. */
export const chooseDay = ({ startDate, endDate }: DateRange, day: DateTime): DateRange =>
  startDate && !endDate && day.isAfter(startDate, 'day') ? { startDate, endDate: day } : { startDate: day };

const MAX_DAYS_IN_RANGE = 60;

/** The last day that the customer can choose. */
export const getMaxDate = (startDate?: DateTime) => {
  const lastDay = getDefaultAppointmentMaxDate();
  const endOfRange = startDate?.add(MAX_DAYS_IN_RANGE, 'day').startOf('day');
  return endOfRange?.isBefore(lastDay) ? endOfRange : lastDay;
};
