/*
 * Records the change that a customer asks for, without touching the order's current details. The
 * new details are read and checked against the current ones, then stored in order.change, and a
 * message in the conversation says that the pro has yet to answer.
 */
import { checkRequest } from '../bookings/checkRequest.ts';
import { orderInPath } from '../bookings/find.ts';
import { readDetails } from '../bookings/readDetails.ts';
import { mayBeChanged, toOrder } from '../bookings/toOrder.ts';
import { addMessage } from '../conversations.ts';
import { type Handlers, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';
import { findPro } from '../records/pros.ts';
import { readBookingRequest } from './potentials.ts';

export const changeRequests: Handlers = {
  /** The order changes only when the pro accepts. */
  'POST /customer/orders/:id/change_requests': (call) => {
    const order = orderInPath(call);
    if (!mayBeChanged(order)) {
      throw invalid(
        text('Ce rendez-vous ne peut plus être modifié', 'This appointment can no longer be changed'),
      );
    }
    const request = readBookingRequest(call);
    const details = readDetails(call, request, order.details);
    // Has to come before the assignment below, so that details that fail the check are not stored.
    checkRequest(details, call.state, order.details);
    // An order holds one change at a time, so this replaces any earlier one.
    order.change = { details, isForAll: request.update_recurrence === true };
    const name = findPro(order.pro)?.first_name;
    addMessage(call.state, order, {
      category: 'information',
      title: text('Modification demandée', 'Change requested'),
      content: text(`Nous attendons la réponse de ${name}.`, `We are waiting for ${name} to answer.`),
    });
    return { data: { order: toOrder(order, call.state) } };
  },
};
