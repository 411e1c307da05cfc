import { getRecurrenceOrders } from '../bookings/recurrence';
import { getRhythm } from '../bookings/rhythm';
import type { Booking } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { formateDateForAPI } from '../dates/formatDate';
import { formatStandardTime } from '../dates/formatTime';
import { localDateTime } from '../dates/localDateTime';

const getDay = (date: string) => getDayNumber(localDateTime(date));

type Cycle = { days: number; sessions: number };

/** Several sessions in a week repeat every week. */
const getCycle = (weeklyRecurrence?: number | null): Cycle => ({
  days: 7 * (getRhythm(weeklyRecurrence)?.weeksBetweenSessions ?? 1),
  sessions: Math.max(1, weeklyRecurrence ?? 1),
});

/**
 * False if only this session was moved. Three cleanings a week have three usual times: the most frequent ones. They don't
 * occur equally often, because some sessions may be cancelled.
 */
const isAtUsualTime = (appointment: string, sessions: string[], cycle: Cycle) => {
  const getTime = (session: string) => `${getDay(session) % cycle.days} ${formatStandardTime(session)}`;
  const times = sessions.map(getTime);
  const count = (time: string) => times.filter((other) => other === time).length;
  const time = getTime(appointment);
  const asFrequent = new Set(times.filter((other) => other !== time && count(other) >= count(time)));
  return asFrequent.size < cycle.sessions;
};

/**
 * A change of all sessions starts with the first one: moves the appointment to that day and keeps its time. Returns
 * undefined if all sessions would then move to a day or a time that the customer has only chosen for one of them.
 */
export const moveToFirstSession = (booking: Booking): Booking | undefined => {
  const sessions = getRecurrenceOrders(booking).map(({ appointment }) => appointment);
  const [first] = sessions;
  if (!first || !booking.appointment) return booking;
  const cycle = getCycle(booking.weekly_recurrence);
  const days = getDay(first) - getDay(booking.appointment);
  if (days % cycle.days !== 0 || !isAtUsualTime(booking.appointment, sessions, cycle)) return;

  const move = (date: string) => formateDateForAPI(localDateTime(date).add(days, 'day'));
  return {
    ...booking,
    appointment: move(booking.appointment),
    other_disponibilities: booking.other_disponibilities?.map(move),
  };
};
