import { parseMinuteOfDay } from '../dates/clockMinutes';
import type { ChildcareSchedule } from './types';

/** In minutes of the clock: the week in which it changes is as long as the others. */
export const getDurationPerWeekFromSchedules = (schedules: ChildcareSchedule[] = []) =>
  schedules.reduce(
    (total, { starts_at, ends_at }) => total + parseMinuteOfDay(ends_at) - parseMinuteOfDay(starts_at),
    0,
  );

const MINIMUM_PER_WEEK = 5 * 60;

/** Several short visits are not worth their journeys. A nanny who comes on one day only makes a single one. */
export const hasEnoughHours = (schedules: ChildcareSchedule[]) =>
  new Set(schedules.map(({ weekday }) => weekday)).size === 1 ||
  getDurationPerWeekFromSchedules(schedules) >= MINIMUM_PER_WEEK;
