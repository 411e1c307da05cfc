/*
 * Pure edits of one day's time ranges, each returning a new array so that React sees the change.
 */
import { getDefaultRecurrentSchedule } from '@tolvik/common/childcare/defaultTimes';
import type { EditedSchedule } from '@tolvik/common/childcare/scheduleForm';
import type { WEEK_DAYS } from '@tolvik/common/dates/weekDays';
import { guid } from '@tolvik/common/format/guid';

export type Day = (typeof WEEK_DAYS)[number];

/**
 * The new range goes last, with a fresh `id` that tells it from others with the same times.
 */
export const addSchedule = (schedules: EditedSchedule[], { name, index }: Day): EditedSchedule[] => [
  ...schedules,
  { weekday: name, ...getDefaultRecurrentSchedule(index), id: guid() },
];

export const removeSchedule = (schedules: EditedSchedule[], removedIndex: number) =>
  schedules.filter((_, index) => index !== removedIndex);

/**
 * Fields absent from `times` keep their values.
 */
export const changeSchedule = (
  schedules: EditedSchedule[],
  changedIndex: number,
  times: Partial<Pick<EditedSchedule, 'starts_at' | 'ends_at'>>,
) => schedules.map((schedule, index) => (index === changedIndex ? { ...schedule, ...times } : schedule));
