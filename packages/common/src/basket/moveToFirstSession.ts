import { getRecurrenceOrders } from '../bookings/recurrence';
import { getRhythm } from '../bookings/rhythm';
import type { Booking } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { formateDateForAPI } from '../dates/formatDate';
import { formatStandardTime } from '../dates/formatTime';
import { localDateTime } from '../dates/localDateTime';

const getDay = (date: string) => getDayNumber(localDateTime(date));

/** False if only this session was moved: most others take place on another day or at another time. */
const isAtUsualTime = (appointment: string, sessions: string[], daysInCycle: number) => {
  const getTime = (session: string) => `${getDay(session) % daysInCycle} ${formatStandardTime(session)}`;
  const times = sessions.map(getTime);
  const count = (time: string) => times.filter((other) => other === time).length;
  return count(getTime(appointment)) === Math.max(...times.map(count));
};

/**
 * A change of all sessions starts with the first one: moves the appointment to that day and keeps its time. Returns
 * undefined if all sessions would then move to a day or a time that the customer has only chosen for one of them.
 */
export const moveToFirstSession = (booking: Booking): Booking | undefined => {
  const sessions = getRecurrenceOrders(booking).map(({ appointment }) => appointment);
  const [first] = sessions;
  if (!first || !booking.appointment) return booking;
  // Several sessions in a week repeat every week.
  const daysInCycle = 7 * (getRhythm(booking.weekly_recurrence)?.weeksBetweenSessions ?? 1);
  const days = getDay(first) - getDay(booking.appointment);
  if (days % daysInCycle !== 0 || !isAtUsualTime(booking.appointment, sessions, daysInCycle)) return;

  const move = (date: string) => formateDateForAPI(localDateTime(date).add(days, 'day'));
  return {
    ...booking,
    appointment: move(booking.appointment),
    other_disponibilities: booking.other_disponibilities?.map(move),
  };
};
