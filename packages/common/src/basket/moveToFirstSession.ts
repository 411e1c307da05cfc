import { getRecurrenceOrders } from '../bookings/recurrence';
import { getRhythm } from '../bookings/rhythm';
import type { Booking } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { formateDateForAPI } from '../dates/formatDate';
import { formatStandardTime } from '../dates/formatTime';
import { localDateTime } from '../dates/localDateTime';

type WeeklyRecurrence = number | null | undefined;

/** The number of days after which the sessions repeat: a week, also if it has several sessions. */
const getDaysInCycle = (weeklyRecurrence: WeeklyRecurrence) =>
  7 * (getRhythm(weeklyRecurrence)?.weeksBetweenSessions ?? 1);

/**
 * Groups the appointments of a regular cleaning by day and hour, with the largest group first. Sessions that were moved
 * are in small groups.
 */
const groupSessionsByTime = (appointments: string[], weeklyRecurrence: WeeklyRecurrence) => {
  const groups = new Map<string, string[]>();
  for (const appointment of new Set(appointments)) {
    const day = getDayNumber(localDateTime(appointment)) % getDaysInCycle(weeklyRecurrence);
    const time = `${day} ${formatStandardTime(appointment)}`;
    groups.set(time, [...(groups.get(time) ?? []), appointment]);
  }
  return [...groups.values()].sort((one, other) => other.length - one.length);
};

const getDay = (date: string) => getDayNumber(localDateTime(date));

/**
 * False if only this session was moved: most others take place on another day or at another time. Three cleanings a week
 * have three usual times. One of them can be less frequent than the others, because some of its sessions were cancelled.
 */
const isAtUsualTime = (appointment: string, sessions: string[], weeklyRecurrence?: number | null) => {
  const groups = groupSessionsByTime([appointment, ...sessions], weeklyRecurrence);
  const count = groups.find((group) => group.includes(appointment))?.length ?? 0;
  const sameOrMoreFrequent = groups.filter((group) => group.length >= count);
  return count === groups[0]?.length || sameOrMoreFrequent.length <= (weeklyRecurrence ?? 0);
};

/**
 * A change of all sessions starts with the first one: moves the appointment to that day and keeps its time. Returns
 * undefined if all sessions would then move to a day or a time that the customer has only chosen for one of them.
 */
export const moveToFirstSession = (booking: Booking): Booking | undefined => {
  const { appointment, weekly_recurrence } = booking;
  const sessions = getRecurrenceOrders(booking).map((session) => session.appointment);
  const [first] = sessions;
  if (!first || !appointment) return booking;
  const days = getDay(first) - getDay(appointment);
  if (days % getDaysInCycle(weekly_recurrence) !== 0) return;
  if (!isAtUsualTime(appointment, sessions, weekly_recurrence)) return;

  const move = (date: string) => formateDateForAPI(localDateTime(date).add(days, 'day'));
  return {
    ...booking,
    appointment: move(appointment),
    other_disponibilities: booking.other_disponibilities?.map(move),
  };
};
