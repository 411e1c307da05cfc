import { parseMinuteOfDay } from '../dates/clockMinutes';
import { formatWeekDay } from '../dates/formatWeekDay';
import { ISO_WEEK_DAYS, type WeekDay } from '../dates/weekDays';
import { capitalize } from '../format/capitalize';
import type { ChildcareSchedule } from './types';

type DaySchedules = { weekday: WeekDay; weekDayFormatted: string; slots: ChildcareSchedule[] };

const byStart = (first: ChildcareSchedule, second: ChildcareSchedule) =>
  parseMinuteOfDay(first.starts_at) - parseMinuteOfDay(second.starts_at);

/** From Monday to Sunday, without the days that have no childcare. */
export const groupSchedulesByDay = (schedules: ChildcareSchedule[] = []): DaySchedules[] =>
  ISO_WEEK_DAYS.map(({ name, index }) => ({
    weekday: name,
    weekDayFormatted: capitalize(formatWeekDay(index)),
    slots: schedules.filter(({ weekday }) => weekday === name).sort(byStart),
  })).filter(({ slots }) => slots.length > 0);
