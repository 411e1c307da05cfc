import { parseMinuteOfDay } from '../dates/clockMinutes';
import type { ChildcareSchedule } from './types';

/** In minutes of wall-clock time, so that a daylight saving change makes no difference. */
export const getDurationPerWeekFromSchedules = (schedules: ChildcareSchedule[] = []) =>
  schedules.reduce(
    (total, { starts_at, ends_at }) => total + parseMinuteOfDay(ends_at) - parseMinuteOfDay(starts_at),
    0,
  );

const MINIMUM_PER_WEEK = 5 * 60;

/** Care on several days needs a minimum per week to be worth the pro's journeys. Care on one day has no minimum. */
export const hasEnoughHours = (schedules: ChildcareSchedule[]) =>
  new Set(schedules.map(({ weekday }) => weekday)).size === 1 ||
  getDurationPerWeekFromSchedules(schedules) >= MINIMUM_PER_WEEK;
