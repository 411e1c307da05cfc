import type { BookingType } from './bookings/types';

export const ORDER_TIP = 'order_tip';
export const EXCLUSIVE_PRO_NO_RESPONSE = 'proposal_exclusive_pro_no_response';

export const NOTIFICATIONS_TO_SHOW = [
  'counter_proposal',
  'counter_proposals',
  'counter_proposal_pro_cancellation_not_renew',
  EXCLUSIVE_PRO_NO_RESPONSE,
  'order_debit_failed',
  'order_debit_preauthorization_failed',
  'order_pro_change_applied',
  'order_exclusive_pro_cancellation',
  ORDER_TIP,
] as const;

export type NotificationCategory = (typeof NOTIFICATIONS_TO_SHOW)[number];

/** A notification about a booking. Most of them ask the customer to do something. */
export type InAppNotification = {
  id: string | number;
  /** The server may send other categories: notifications with an unknown category are hidden. */
  category: NotificationCategory;
  /** Values for the placeholders of the notification's text, such as the pro's name. */
  content_interpolations: Record<string, string>;
  object: { public_id: string; type: BookingType };
  url?: string | null;
  expired: boolean;
  action_required: boolean;
  action_fulfilled: boolean;
  read: boolean;
};
