import { dayLater, later, today } from '../clock.ts';
import type { Wishes } from './records.ts';
import { isRecurringChildcare, isRecurringCleaning } from './stages.ts';

/** How many sessions of a regular cleaning are in the calendar at any time. */
const SESSIONS_AHEAD = 8;

/** A nanny first comes to meet the family. */
const planFreeMeeting = (wishes: Wishes): Wishes => ({
  ...wishes,
  free_meeting: true,
  appointment: `${dayLater(today(wishes.country_code), 3)} 18:30:00`,
  duration: 30,
  total_price: 0,
  total_price_after_itc: 0,
});

/** The sessions that a request leads to, the first one first. */
export const planSessions = (wishes: Wishes): Wishes[] => {
  if (isRecurringChildcare(wishes)) return [planFreeMeeting(wishes)];
  const { appointment, weekly_recurrence } = wishes;
  if (!isRecurringCleaning(wishes) || !appointment) return [wishes];
  const days = Math.round(7 / (weekly_recurrence ?? 1));
  return Array.from({ length: SESSIONS_AHEAD }, (_, index) => ({
    ...wishes,
    appointment: later(appointment, { days: index * days }),
  }));
};
