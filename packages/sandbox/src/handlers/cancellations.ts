/*
 * Tells which orders can be cancelled and for what fee, and cancels orders or waiting requests.
 * Both cancellations find the record, then check the reason and the stage before they change it,
 * so a refused call cancels nothing. Afterwards they mark the notifications of what was cancelled
 * as done.
 */
import type { CancellationInfo } from '@tolvik/common/bookings/types';
import { cancelOrder, endRecurrence, feesOf, isCancellable } from '../bookings/cancellation.ts';
import { orderInPath, ownOrders, potentialInPath } from '../bookings/find.ts';
import { isWaiting, upcomingSessionsOf } from '../bookings/stages.ts';
import { getBodyFields, getText } from '../http/body.ts';
import { type Call, type Handlers, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';
import { markNotificationsDone } from '../notifications.ts';

/**
 * Throws when there is no reason. Only the boolean true cancels all sessions: the string "true"
 * cancels one.
 */
const readRequest = (call: Call) => {
  const fields = getBodyFields(call);
  const reason = getText(fields, 'reason');
  if (reason) return { reason, isForAll: fields.all_potential_orders === true };
  throw invalid(text('Choisissez un motif', 'Choose a reason'));
};

const tooLate = () =>
  invalid(text('Cette réservation ne peut plus être annulée', 'This booking can no longer be cancelled'));

/**
 * The public_ids parameter may be a single id or an array, and flat() makes a plain array of both.
 * Without it no order matches and the list is empty.
 */
export const cancellations: Handlers = {
  'GET /customer/orders/cancellation_info': (call): { data: CancellationInfo[] } => ({
    data: ownOrders(call)
      .filter(({ public_id }) => [call.query.public_ids].flat().includes(public_id))
      .map((order) => ({
        public_id: order.public_id,
        cancellable: isCancellable(order),
        appointment: order.details.appointment ?? '',
        fees: feesOf(order),
      })),
  }),

  'DELETE /customer/orders/:id/cancel': (call) => {
    const order = orderInPath(call);
    const { reason, isForAll } = readRequest(call);
    if (!isCancellable(order)) throw tooLate();
    const sessions = isForAll ? upcomingSessionsOf(call.state, order.potential) : [order];
    for (const session of sessions) {
      cancelOrder(session, reason);
      markNotificationsDone(call.state, session.public_id);
    }
    endRecurrence(call.state, order);
    return {};
  },

  'DELETE /customer/potentials/:id/cancel': (call) => {
    const potential = potentialInPath(call);
    // Called for its check alone: the reason for cancelling a request is not kept.
    readRequest(call);
    if (!isWaiting(potential)) throw tooLate();
    potential.stage = 'Cancelled';
    markNotificationsDone(call.state, potential.public_id);
    return {};
  },
};
