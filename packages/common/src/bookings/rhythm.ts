type Rhythm = { name: 'weekly' | 'biweekly' | 'every_4_weeks'; weeksBetweenSessions: number };

const RHYTHMS = new Map<number, Rhythm>([
  [1, { name: 'weekly', weeksBetweenSessions: 1 }],
  [0.5, { name: 'biweekly', weeksBetweenSessions: 2 }],
  [0.25, { name: 'every_4_weeks', weeksBetweenSessions: 4 }],
]);

/** How often a booking repeats on the same weekday. Undefined for one session, or for several in a week. */
export const getRhythm = (weeklyRecurrence?: number | null) => RHYTHMS.get(weeklyRecurrence ?? 0);
