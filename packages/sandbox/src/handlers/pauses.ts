/*
 * Lists the pauses of a booking and adds new ones. A new pause is stored on the potential and then
 * applied to the sessions already planned within it. All checks come before the first change, so a
 * refused pause leaves the booking as it was.
 */
import type { Pause } from '@tolvik/common/bookings/types';
import { cancelOrder } from '../bookings/cancellation.ts';
import { potentialInPath } from '../bookings/find.ts';
import { LONGEST_PAUSE_DAYS } from '../bookings/planSessions.ts';
import { isRecurringCleaning, upcomingSessionsOf } from '../bookings/stages.ts';
import { addDays, dayOf, today } from '../clock.ts';
import { getBodyFields, getText } from '../http/body.ts';
import { type Handlers, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';

/**
 * Dates in this form sort as text in the order of the calendar, which the comparisons below rely
 * on.
 */
const DAY = /^\d{4}-\d\d-\d\d$/;

export const pauses: Handlers = {
  'GET /customer/potentials/:id/pauses': (call): { data: Pause[] } => {
    const { pauses, details } = potentialInPath(call);
    return { data: pauses.filter(({ end_date }) => end_date >= today(details.country_code)) };
  },

  /** Cancels the sessions within the pause. */
  'POST /customer/potentials/:id/pauses': (call) => {
    const potential = potentialInPath(call);
    const fields = getBodyFields(call);
    const [start, end] = [getText(fields, 'start_date'), getText(fields, 'end_date')];
    if (!isRecurringCleaning(potential.details)) {
      throw invalid(
        text('Seul un ménage régulier peut être suspendu', 'Only a regular cleaning can be paused'),
      );
    }
    // There can be one current or future pause at a time. A pause that ends today still counts,
    // and one that ended yesterday doesn't.
    if (potential.pauses.some(({ end_date }) => end_date >= today(potential.details.country_code))) {
      throw invalid(text('Une pause est déjà prévue', 'There is a pause already'));
    }
    // Both days belong to the pause, so 1 to 2 July is the shortest one, and 1 to 1 July is
    // refused.
    if (!DAY.test(start) || !DAY.test(end) || end <= start || end > addDays(start, LONGEST_PAUSE_DAYS)) {
      throw invalid(
        text('Une pause dure de deux jours à deux mois', 'A pause lasts from two days to two months'),
      );
    }
    potential.pauses.push({ start_date: start, end_date: end });
    for (const order of upcomingSessionsOf(call.state, potential.public_id)) {
      const day = dayOf(order.details.appointment ?? '');
      // Sessions on the first and the last day are cancelled too. Just the day is compared, so the
      // hour of the session doesn't matter.
      if (start <= day && day <= end) cancelOrder(order, 'pause');
    }
    return {};
  },
};
