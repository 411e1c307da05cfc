/*
 * Lists the signed-in customer's notifications and marks them as read or unread. Both routes work
 * on the shared `state.notifications`, which holds those of all customers, and so filter by the
 * customer's id. Whether a notification has expired is partly worked out while listing, and that
 * result is not stored.
 */
import type { InAppNotification } from '@tolvik/common/inAppNotification';
import { findOrder } from '../bookings/find.ts';
import { mayBeTipped } from '../bookings/toOrder.ts';
import { getBodyObject } from '../http/body.ts';
import { type Handlers, notFound } from '../http/response.ts';
import { type Multilingual, text } from '../http/text.ts';
import type { Memory, Notification } from '../memory.ts';
import { requireAccount } from './requireAccount.ts';

/**
 * The invitation to tip expires with the order's own tipping rule, the same one that the tip route
 * applies. Other categories depend on their stored `expired` flag alone.
 */
const isTooLateForTip = ({ category, object }: Pick<Notification, 'category' | 'object'>, state: Memory) =>
  category === 'order_tip' && !mayBeTipped(findOrder(state, String(object.public_id)));

export const notifications: Handlers = {
  'GET /customer/notifications': (call): { data: Multilingual<InAppNotification>[] } => {
    const { user } = requireAccount(call);
    return {
      data: call.state.notifications
        .filter(({ customer }) => customer === user.public_id)
        .map(({ customer, ...notification }) => ({
          ...notification,
          expired: notification.expired || isTooLateForTip(notification, call.state),
        })),
    };
  },

  'PUT /customer/notifications/:id': (call) => {
    const { user } = requireAccount(call);
    // The id alone is not enough: a notification of another customer gives the same 404 as an
    // unknown id.
    const notification = call.state.notifications.find(
      ({ id, customer }) => id === call.params.id && customer === user.public_id,
    );
    if (!notification) {
      throw notFound(text('Cette notification n’existe pas', 'There is no such notification'));
    }
    // Anything other than `true`, including a missing field, marks the notification as unread.
    notification.read = getBodyObject(call, 'notification').read === true;
    return {};
  },
};
