import type { Memory, Notification } from './memory.ts';
import { newId } from './newId.ts';

type NewNotification = Pick<Notification, 'customer' | 'category' | 'object' | 'content_interpolations'> &
  Partial<Notification>;

export const notify = ({ notifications }: Pick<Memory, 'notifications'>, notification: NewNotification) => {
  notifications.unshift({
    id: newId('notification'),
    url: null,
    expired: false,
    action_required: false,
    action_fulfilled: false,
    read: false,
    ...notification,
  });
};

/** Marks the notifications about a booking as done: the customer has reacted, or no longer can. */
export const markNotificationsDone = ({ notifications }: Pick<Memory, 'notifications'>, booking: string) => {
  for (const notification of notifications) {
    if (notification.object.public_id !== booking) continue;
    notification.action_fulfilled = true;
    notification.read = true;
  }
};
