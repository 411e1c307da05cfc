import { orderOf } from '../bookings/find.ts';
import { toOrder } from '../bookings/toOrder.ts';
import type { Answers } from '../http/answer.ts';

export const orders: Answers = {
  'GET /customer/orders/:id': (call) => ({ data: toOrder(orderOf(call), call.state) }),
};
