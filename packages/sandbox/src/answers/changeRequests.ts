import { checkRequest } from '../bookings/checkRequest.ts';
import { orderOf } from '../bookings/find.ts';
import { mayBeChanged, toOrder } from '../bookings/toOrder.ts';
import { readWishes } from '../bookings/wishes.ts';
import { type Answers, invalid } from '../http/answer.ts';
import { text } from '../http/text.ts';
import { requestOf } from './potentials.ts';
import { signedIn } from './signedIn.ts';

export const changeRequests: Answers = {
  /** Waits for the pro's answer: the order stays as it is until then. */
  'POST /customer/orders/:id/change_requests': (call) => {
    const order = orderOf(call);
    if (!mayBeChanged(order)) {
      throw invalid(
        text('Ce rendez-vous ne peut plus être modifié', 'This appointment can no longer be changed'),
      );
    }
    const request = requestOf(call);
    const wishes = readWishes(request, signedIn(call), order.wishes);
    checkRequest(wishes, call.state, order.wishes);
    order.change = { wishes, isForAll: request.update_recurrence === true };
    return { data: { order: toOrder(order, call.state) } };
  },
};
