import type { RecurrenceName, Universe } from './types';

/** How often a cleaning can come back: each name has its number of sessions a week in the universe. */
export const REGULAR_RECURRENCES = ['weekly', 'biweekly', 'every_4_weeks'] as const;
export const SEVERAL_RECURRENCE = 'several';

type RegularRecurrence = (typeof REGULAR_RECURRENCES)[number];
type WeeklyRecurrences = Universe['weekly_recurrences'];

/** Undefined when the universe has no name for this recurrence. */
export const getRecurrenceName = (
  weeklyRecurrence: number,
  weeklyRecurrences: WeeklyRecurrences = {},
): RecurrenceName | undefined => {
  if (weeklyRecurrence >= 2) return SEVERAL_RECURRENCE;
  const names: RecurrenceName[] = [...REGULAR_RECURRENCES, SEVERAL_RECURRENCE];
  return names.find((name) => weeklyRecurrences[name] === weeklyRecurrence);
};

export type FrequencyChoice = { name: RegularRecurrence; value: number };

/** A frequency without a value in the universe would book a single cleaning: it is not offered. */
export const getFrequencyChoices = (
  weeklyRecurrences: WeeklyRecurrences,
  { isOnceAMonthOffered }: { isOnceAMonthOffered: boolean },
): FrequencyChoice[] =>
  REGULAR_RECURRENCES.filter((name) => isOnceAMonthOffered || name !== 'every_4_weeks').flatMap((name) => {
    const value = weeklyRecurrences?.[name];
    return value ? [{ name, value }] : [];
  });
