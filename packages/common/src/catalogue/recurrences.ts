import type { RecurrenceName, Universe } from './types';

/** The frequencies of a recurring cleaning. `Universe.weekly_recurrences` has the sessions per week of each. */
const REGULAR_RECURRENCES = ['weekly', 'biweekly', 'every_4_weeks'] as const;
/** Two or more sessions a week. */
const SEVERAL_RECURRENCE = 'several';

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

/** Leaves out frequencies without a value in the universe: they would book a single cleaning. */
export const getFrequencyChoices = (
  weeklyRecurrences: WeeklyRecurrences,
  { isOnceAMonthOffered }: { isOnceAMonthOffered: boolean },
): FrequencyChoice[] =>
  REGULAR_RECURRENCES.filter((name) => isOnceAMonthOffered || name !== 'every_4_weeks').flatMap((name) => {
    const value = weeklyRecurrences?.[name];
    return value ? [{ name, value }] : [];
  });
