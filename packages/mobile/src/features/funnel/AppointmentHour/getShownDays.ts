/*
 * Builds the list of days to offer, each with its number of chosen times.
 */
import { getAppointmentsSortedByDay } from '@tolvik/common/bookings/appointmentsByDay';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';

/** The days with chosen times, and the selected day, in chronological order. */
export const getShownDays = ({ primary, secondary }: AppointmentSelection, selectedDate: DateTime) => {
  const chosenDays = getAppointmentsSortedByDay(primary, secondary).map(({ day, slots }) => ({
    day,
    count: slots.length,
  }));
  // Avoids a second entry for a day that already has times.
  if (chosenDays.some(({ day }) => day.isSame(selectedDate, 'day'))) return chosenDays;
  // The added day has no times, hence count 0, and must be sorted in because it may fall before
  // the others.
  return [...chosenDays, { day: selectedDate, count: 0 }].sort(
    (first, second) => first.day.valueOf() - second.day.valueOf(),
  );
};
