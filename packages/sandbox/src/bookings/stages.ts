import { addTime, now } from '../clock.ts';
import type { Memory } from '../memory.ts';
import type { BookingDetails, Order, Potential } from './records.ts';

export const isWaiting = ({ stage }: Pick<Potential, 'stage'>) =>
  stage === 'Received' || stage === 'Proposed';

export const isAccepted = ({ stage }: Pick<Order, 'stage'>) => stage === 'Accepted';

/** The customer is debited the day after the session, but not for a free meeting. */
export const awaitsDebit = ({ stage, details }: Order) =>
  stage === 'Done' &&
  !details.free_meeting &&
  addTime(details.appointment ?? '', { days: 1 }) > now(details.country_code);

export const isRecurringCleaning = ({
  universe,
  weekly_recurrence,
}: Pick<BookingDetails, 'universe' | 'weekly_recurrence'>) =>
  universe === 'cleaning' && (weekly_recurrence ?? 0) > 0;

export const isRecurringChildcare = ({ prestations }: BookingDetails) =>
  prestations.some((group) => group.includes('recurring_childcare'));

export const isRecurring = (details: BookingDetails) =>
  isRecurringCleaning(details) || isRecurringChildcare(details);

const byAppointment = (one: Order, other: Order) =>
  (one.details.appointment ?? '') < (other.details.appointment ?? '') ? -1 : 1;

/** All sessions of a request, in chronological order. */
export const sessionsOf = ({ orders }: Pick<Memory, 'orders'>, potential: string) =>
  orders.filter((order) => order.potential === potential).sort(byAppointment);

export const upcomingSessionsOf = (state: Pick<Memory, 'orders'>, potential: string) =>
  sessionsOf(state, potential).filter(isAccepted);

/** The session that represents the request: the next one, or the last one if all are over. */
export const nextOrderOf = (state: Pick<Memory, 'orders'>, potential: Potential) =>
  isWaiting(potential)
    ? undefined
    : (upcomingSessionsOf(state, potential.public_id)[0] ?? sessionsOf(state, potential.public_id).at(-1));
