import { getDayNumber } from '../dates/clockMinutes';
import { formatStandardTime } from '../dates/formatTime';
import { localDateTime } from '../dates/localDateTime';
import { getRhythm } from './rhythm';

type WeeklyRecurrence = number | null | undefined;

/** The number of days after which the sessions repeat: a week, also if it has several sessions. */
export const getDaysInCycle = (weeklyRecurrence: WeeklyRecurrence) =>
  7 * (getRhythm(weeklyRecurrence)?.weeksBetweenSessions ?? 1);

/**
 * Groups the appointments of a regular cleaning by day and hour, with the largest group first. Sessions that were moved
 * are in small groups.
 */
export const groupSessionsByTime = (appointments: string[], weeklyRecurrence: WeeklyRecurrence) => {
  const groups = new Map<string, string[]>();
  for (const appointment of new Set(appointments)) {
    const day = getDayNumber(localDateTime(appointment)) % getDaysInCycle(weeklyRecurrence);
    const time = `${day} ${formatStandardTime(appointment)}`;
    groups.set(time, [...(groups.get(time) ?? []), appointment]);
  }
  return [...groups.values()].sort((one, other) => other.length - one.length);
};
