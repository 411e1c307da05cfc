import type { BookingType } from '@tolvik/common/bookings/types';
import type { Text } from './http/text.ts';
import { newId } from './newId.ts';
import type { Memory } from './state.ts';

export type NotificationCategory =
  | 'counter_proposal'
  | 'counter_proposals'
  | 'counter_proposal_pro_cancellation_not_renew'
  | 'proposal_exclusive_pro_no_response'
  | 'order_debit_failed'
  | 'order_debit_preauthorization_failed'
  | 'order_pro_change_applied'
  | 'order_exclusive_pro_cancellation'
  | 'order_tip';

export type Notification = {
  id: string;
  /** The customer's public id. */
  customer: string;
  category: NotificationCategory;
  /** The names that the notification's text speaks of. */
  content_interpolations: Record<string, string | Text>;
  object: { public_id: string; type: BookingType };
  url: string | null;
  expired: boolean;
  action_required: boolean;
  action_fulfilled: boolean;
  read: boolean;
};

type News = Pick<Notification, 'customer' | 'category' | 'object' | 'content_interpolations'> &
  Partial<Notification>;

export const notify = ({ notifications }: Pick<Memory, 'notifications'>, news: News) => {
  notifications.unshift({
    id: newId('notification'),
    url: null,
    expired: false,
    action_required: false,
    action_fulfilled: false,
    read: false,
    ...news,
  });
};

/** What they ask for has been done, or can't be done any more. */
export const settleNotifications = ({ notifications }: Pick<Memory, 'notifications'>, booking: string) => {
  for (const notification of notifications) {
    if (notification.object.public_id !== booking) continue;
    notification.action_fulfilled = true;
    notification.read = true;
  }
};
