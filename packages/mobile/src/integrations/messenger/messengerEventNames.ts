import { isChildcareReference } from '@tolvik/common/catalogue/universes';

/** The events that our support sees in a customer's profile. */
export const MESSENGER_EVENTS = {
  CONNECTED: 'connected',
  NOTED: 'noted',
  NOTIFICATIONS_ACCEPTED: 'notifications_accepted',
  NOTIFICATIONS_REFUSED: 'notifications_refused',
  BOOKING_CREATED_ALL: 'booking_created_all',
  SEND_MESSAGE: 'send_message',
  SHARE_SPONSOR_CODE: 'share_sponsor_code',
  USE_EXISTING_CARD: 'payment_use_existing_card',
  USE_NEW_CARD: 'payment_use_new_card',
  SAVE_NEW_CARD: 'payment_save_new_card',
  CREATE_NEW_CARD: 'payment_create_new_card',
  CREATE_CARD_ERROR: 'payment_create_card_error',
  SCA_CHECK: 'payment_sca_check',
  SCA_CHECK_SUCCESS: 'payment_sca_check_success',
  SCA_CHECK_ERROR: 'payment_sca_check_error',
  DIAGNOSTIC: 'diagnostic',
  PRO_LATE: 'pro_late',
  REPORT_DELIVERED_ORDER_ISSUE: 'report_delivered_order_issue',
} as const;

/** The beginnings of event names that end with the universe. */
export const MESSENGER_EVENT_PREFIXES = {
  BOOKING_CANCELLED: 'booking_cancelled',
  BOOKING_CREATED: 'booking_created',
  BOOKING_UPDATED: 'booking_updated',
  PAYMENT_PAGE: 'payment_page',
  SUMMARY_PAGE: 'summary_page',
} as const;

type Prefix = (typeof MESSENGER_EVENT_PREFIXES)[keyof typeof MESSENGER_EVENT_PREFIXES];

export const composeEventByUniverse = (prefix: Prefix, universe: string, recurring = false) => {
  const recurrence = recurring ? '_recurring' : '_spot';
  return `${prefix}_${universe}${isChildcareReference(universe) ? recurrence : ''}`;
};

export const composeEvent = (prefix: Prefix, booking: { universe: string }, recurring = false) =>
  composeEventByUniverse(prefix, booking.universe, recurring);
