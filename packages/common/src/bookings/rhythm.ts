type Rhythm = { name: 'weekly' | 'biweekly' | 'every_4_weeks'; weeksBetweenSessions: number };

const RHYTHMS = new Map<number, Rhythm>([
  [1, { name: 'weekly', weeksBetweenSessions: 1 }],
  [0.5, { name: 'biweekly', weeksBetweenSessions: 2 }],
  [0.25, { name: 'every_4_weeks', weeksBetweenSessions: 4 }],
]);

/** Of a booking that comes back on the same weekday. Several sessions a week have no such rhythm. */
export const getRhythm = (weeklyRecurrence?: number | null) => RHYTHMS.get(weeklyRecurrence ?? 0);
