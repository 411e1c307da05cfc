import type { InAppNotification } from '@tolvik/common/inAppNotification';
import { type Answers, notFound } from '../http/answer.ts';
import { recordOf } from '../http/body.ts';
import { text, type Worded } from '../http/text.ts';
import { signedIn } from './signedIn.ts';

export const notifications: Answers = {
  'GET /customer/notifications': (call): { data: Worded<InAppNotification>[] } => {
    const { user } = signedIn(call);
    return {
      data: call.state.notifications
        .filter(({ customer }) => customer === user.public_id)
        .map(({ customer, ...notification }) => notification),
    };
  },

  'PUT /customer/notifications/:id': (call) => {
    const { user } = signedIn(call);
    const notification = call.state.notifications.find(
      ({ id, customer }) => id === call.params.id && customer === user.public_id,
    );
    if (!notification) {
      throw notFound(text('Cette notification n’existe pas', 'There is no such notification'));
    }
    notification.read = recordOf(call, 'notification').read === true;
    return {};
  },
};
