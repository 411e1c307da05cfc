import { getDayNumber } from '../dates/clockMinutes';
import { type DateTime, localDateTime } from '../dates/localDateTime';

/** At least seven calendar days later; the time of day is ignored. */
export const isDateOneWeekAfter = (date: DateTime, reference = localDateTime()) =>
  getDayNumber(date) >= getDayNumber(reference) + 7;

/** The last day that can be booked. */
export const getDefaultAppointmentMaxDate = (date = localDateTime()) => date.add(6, 'month').startOf('day');
