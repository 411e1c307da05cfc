import { WEEK_DAYS, type WeekDay } from '../dates/weekDays';
import type { ChildcareSchedule } from './types';

/** A range on which the customer is still working: a time that they took back is empty. */
export type EditedSchedule = Omit<ChildcareSchedule, 'starts_at' | 'ends_at'> & {
  starts_at: string | null;
  ends_at: string | null;
};

/** The weekly ranges as they are edited, day by day. */
export type ScheduleForm = Record<WeekDay, EditedSchedule[]>;

export const formSchedules = (schedules: ChildcareSchedule[]): ScheduleForm => {
  const on = (day: WeekDay) => schedules.filter(({ weekday }) => weekday === day);
  return {
    monday: on('monday'),
    tuesday: on('tuesday'),
    wednesday: on('wednesday'),
    thursday: on('thursday'),
    friday: on('friday'),
    saturday: on('saturday'),
    sunday: on('sunday'),
  };
};

const isComplete = (schedule: EditedSchedule): schedule is ChildcareSchedule =>
  Boolean(schedule.starts_at && schedule.ends_at);

/** What is asked for: a range without both times is none. */
export const basketSchedules = (form: Partial<ScheduleForm>): ChildcareSchedule[] =>
  WEEK_DAYS.flatMap(({ name }) => form[name] ?? []).filter(isComplete);
