import type { BusinessHours } from '../catalogue/types';
import {
  formatMinuteOfDay,
  getDayNumber,
  getMinuteOfDay,
  MINUTES_IN_DAY,
  toMinuteOfDay,
} from '../dates/clockMinutes';
import type { DateTime } from '../dates/localDateTime';
import { getWellnessSlotsBetween } from './slotGrid';

export type OpeningTimes = {
  business_hours: BusinessHours;
  minimumAppointment?: DateTime | null;
  closedTimeSlots: readonly DateTime[];
};

type OpenSlotsInput = OpeningTimes & {
  selectedDate: DateTime;
  /** The times of the booking that is being modified: they stay selectable even if they are closed. */
  selectedAppointments?: readonly DateTime[];
};

/** The times ("HH:mm") at which an appointment can start on a day. */
export const getOpenSlots = ({
  business_hours,
  selectedDate,
  minimumAppointment,
  closedTimeSlots,
  selectedAppointments = [],
}: OpenSlotsInput) => {
  const day = getDayNumber(selectedDate);
  const getTimesOnDay = (dates: readonly DateTime[]) =>
    dates.filter((date) => getDayNumber(date) === day).map(getMinuteOfDay);

  // In minutes from the start of the selected day: negative on an earlier day, more than a whole day on a later one.
  const earliest = minimumAppointment
    ? (getDayNumber(minimumAppointment) - day) * MINUTES_IN_DAY + getMinuteOfDay(minimumAppointment)
    : -1;
  const slots = getWellnessSlotsBetween({
    // On its own day, the minimum appointment replaces the opening hour, even if it is earlier.
    min: earliest < 0 ? toMinuteOfDay(business_hours.start) : earliest,
    max: toMinuteOfDay(business_hours.end),
  });
  const closed = new Set(getTimesOnDay(closedTimeSlots));
  const bookable = slots.filter((slot) => !closed.has(slot));

  return [...new Set([...bookable, ...getTimesOnDay(selectedAppointments)])]
    .sort((first, second) => first - second)
    .map(formatMinuteOfDay);
};
