import { isOrder } from '../bookings/bookingType';
import { getRecurrenceOrders } from '../bookings/recurrence';
import { getRhythm } from '../bookings/rhythm';
import type { Booking } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { formateDateForAPI } from '../dates/formatDate';
import { localDateTime } from '../dates/localDateTime';

const countDays = (from: string, to: string) =>
  getDayNumber(localDateTime(to)) - getDayNumber(localDateTime(from));

const addDays = (date: string, days: number) => formateDateForAPI(localDateTime(date).add(days, 'day'));

/** When a session would take place if it had not been moved. If that time has passed, the usual time after it. */
const getUsualStart = (session: string, usual: string, weeklyRecurrence?: number | null) => {
  const rhythm = getRhythm(weeklyRecurrence);
  // Several sessions a week have several usual times.
  if (!rhythm) return session;
  const daysInCycle = 7 * rhythm.weeksBetweenSessions;
  const start = addDays(usual, Math.round(countDays(usual, session) / daysInCycle) * daysInCycle);
  return localDateTime(start).isAfter(localDateTime()) ? start : addDays(start, daysInCycle);
};

/**
 * A change of all sessions starts with the next one, at its usual time and with the usual duration. The opened session can be
 * a later one, and both can have been changed on their own.
 */
export const moveToFirstSession = (booking: Booking): Booking => {
  const { appointment, weekly_recurrence, other_disponibilities } = booking;
  const sessions = getRecurrenceOrders(booking);
  const [first] = sessions;
  if (!first || !appointment) return booking;
  const usual = (isOrder(booking) && booking.recurrence_next_appointment) || appointment;
  const start = getUsualStart(first.appointment, usual, weekly_recurrence);
  const days = countDays(appointment, start);
  return {
    ...booking,
    appointment: start,
    // Single sessions are changed shortly before they take place, so the last one still has the usual duration.
    duration: sessions.at(-1)?.duration ?? booking.duration,
    other_disponibilities: other_disponibilities?.map((date) => addDays(date, days)),
  };
};
