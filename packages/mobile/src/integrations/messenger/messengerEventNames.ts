import { isChildcareReference } from '@tolvik/common/catalogue/universes';

/** What our support reads on a customer's profile. */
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

/** The beginnings of the names that go on with a universe. */
export const MESSENGER_EVENT_STEMS = {
  BOOKING_CANCELLED: 'booking_cancelled',
  BOOKING_CREATED: 'booking_created',
  BOOKING_UPDATED: 'booking_updated',
  PAYMENT_PAGE: 'payment_page',
  SUMMARY_PAGE: 'summary_page',
} as const;

type Stem = (typeof MESSENGER_EVENT_STEMS)[keyof typeof MESSENGER_EVENT_STEMS];

export const composeEventByUniverse = (stem: Stem, universe: string, recurring = false) => {
  const rhythm = recurring ? '_recurring' : '_spot';
  return `${stem}_${universe}${isChildcareReference(universe) ? rhythm : ''}`;
};

export const composeEvent = (stem: Stem, booking: { universe: string }, recurring = false) =>
  composeEventByUniverse(stem, booking.universe, recurring);
