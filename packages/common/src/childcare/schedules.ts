import { parseMinuteOfDay } from '../dates/clockMinutes';
import type { ChildcareSchedule } from './types';

/** In minutes of the clock: the week in which it changes is as long as the others. */
export const getDurationPerWeekFromSchedules = (schedules: ChildcareSchedule[] = []) =>
  schedules.reduce(
    (total, { starts_at, ends_at }) => total + parseMinuteOfDay(ends_at) - parseMinuteOfDay(starts_at),
    0,
  );
