import { addTime, dayOf } from '../clock.ts';
import type { Memory } from '../memory.ts';
import { createOrder } from './acceptPotential.ts';
import { findPotential } from './find.ts';
import { daysBetweenSessions, SESSIONS_AHEAD } from './planSessions.ts';
import { moveTo } from './price.ts';
import type { Order, Potential } from './records.ts';
import { isRecurringCleaning, sessionsOf, upcomingSessionsOf } from './stages.ts';

const isPaused = ({ pauses }: Potential, time: string) =>
  pauses.some(({ start_date, end_date }) => start_date <= dayOf(time) && dayOf(time) <= end_date);

/**
 * A regular cleaning goes on until the customer cancels all its sessions. Call this when a session is over, cancelled
 * or paused: it plans another one at the usual time.
 */
export const continueRecurrence = (state: Memory, { potential: id, pro }: Order) => {
  const potential = findPotential(state, id);
  const { details, created_at } = potential;
  if (!isRecurringCleaning(details) || !details.appointment) return;
  const days = daysBetweenSessions(details);
  const last = sessionsOf(state, id).at(-1)?.details.appointment ?? '';
  // The last session may have been moved by a few days.
  const from = addTime(last, { days: Math.floor(days / 2) });
  let missing = SESSIONS_AHEAD - upcomingSessionsOf(state, id).length;
  for (let time = details.appointment; missing > 0; time = addTime(time, { days })) {
    if (time <= from || isPaused(potential, time)) continue;
    state.orders.push(createOrder(potential, pro, moveTo(details, time, created_at)));
    missing -= 1;
  }
};
