import { WEEK_DAYS, type WeekDay } from '../dates/weekDays';
import type { ChildcareSchedule } from './types';

/** A time slot while the customer edits it. A time that was cleared is null. */
export type EditedSchedule = Omit<ChildcareSchedule, 'starts_at' | 'ends_at'> & {
  starts_at: string | null;
  ends_at: string | null;
};

/** The weekly time slots while the customer edits them, by day. */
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

/** The schedules to store in the basket. Time slots without a start or an end are left out. */
export const basketSchedules = (form: Partial<ScheduleForm>): ChildcareSchedule[] =>
  WEEK_DAYS.flatMap(({ name }) => form[name] ?? []).filter(isComplete);
