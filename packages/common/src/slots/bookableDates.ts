import { getDayNumber } from '../dates/clockMinutes';
import { type DateTime, type DateTimeInput, type DateTimeUnit, localDateTime } from '../dates/localDateTime';

/** Counted in days of the calendar, whatever the times. */
export const isDateOneWeekAfter = (date: DateTime, reference = localDateTime()) =>
  getDayNumber(date) >= getDayNumber(reference) + 7;

/** The last day that can be booked. */
export const getDefaultAppointmentMaxDate = (date = localDateTime()) => date.add(6, 'month').startOf('day');

type Delay = { firstDate: DateTimeInput; secondDate?: DateTimeInput; unit?: DateTimeUnit };

/** With its fraction. */
export const getDelayBetweenDates = ({ firstDate, secondDate, unit = 'hour' }: Delay) =>
  Math.abs(localDateTime(firstDate).diff(secondDate ?? localDateTime(), unit, true));
