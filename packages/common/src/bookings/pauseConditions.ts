import { type DateTime, localDateTime } from '../dates/localDateTime';
import type { CancellationInfo, OrderRecord, Serialized } from './types';

/** Whether the next session can still be cancelled for the pause, and at what price. */
export type PauseConditions = Pick<CancellationInfo, 'cancellable' | 'fees'>;

/** A pause cancels the sessions between its first and its last day, both included. Only the next one can cost a fee. */
export const findPausedSession = (order: Serialized<OrderRecord>, startDate: DateTime, endDate: DateTime) => {
  // The list contains only upcoming sessions: the pro may have cancelled the one on screen.
  const [session = order] = order.recurrence_orders ?? [];
  if (!session.appointment) return undefined;
  const date = localDateTime(session.appointment);
  return date.isSameOrAfter(startDate, 'day') && date.isSameOrBefore(endDate, 'day') ? session : undefined;
};
