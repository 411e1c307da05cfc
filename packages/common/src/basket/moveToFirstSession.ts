import { isOrder } from '../bookings/bookingType';
import { getRecurrenceOrders } from '../bookings/recurrence';
import { getRhythm } from '../bookings/rhythm';
import type { Booking } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { formateDateForAPI } from '../dates/formatDate';
import { localDateTime } from '../dates/localDateTime';

const getDay = (date: string) => getDayNumber(localDateTime(date));

/**
 * A change of all sessions starts with the next one, on the usual weekday and at the usual time. The opened session can be a
 * later one, and single sessions can have been moved.
 */
export const moveToFirstSession = (booking: Booking): Booking => {
  const { appointment, weekly_recurrence } = booking;
  const [first] = getRecurrenceOrders(booking);
  if (!first || !appointment) return booking;
  const usual = (isOrder(booking) && booking.recurrence_next_appointment) || appointment;
  // Several sessions a week repeat every week.
  const daysInCycle = 7 * (getRhythm(weekly_recurrence)?.weeksBetweenSessions ?? 1);
  const cycles = Math.ceil((getDay(first.appointment) - getDay(usual)) / daysInCycle);
  const firstUsual = formateDateForAPI(localDateTime(usual).add(cycles * daysInCycle, 'day'));

  const days = getDay(firstUsual) - getDay(appointment);
  const move = (date: string) => formateDateForAPI(localDateTime(date).add(days, 'day'));
  return {
    ...booking,
    appointment: firstUsual,
    other_disponibilities: booking.other_disponibilities?.map(move),
  };
};
