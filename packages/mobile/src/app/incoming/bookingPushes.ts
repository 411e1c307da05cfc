import type { BookingType } from '@tolvik/common/bookings/types';
import type { BookingParams } from '@/data/queries/bookingKeys';
import type { QueryGroup } from '@/data/queries/refreshQueryGroups';
import { type Destination, toCelebration, toInfos, toMessages, toStatusDetails } from './destinations';

type BookingPush = [
  type: BookingType,
  event: string,
  /** The cached responses that are stale after the event. */
  refreshes: QueryGroup[],
  /** The screen that a tap opens, if there is one. */
  opens?: (booking: BookingParams) => Destination,
];

const toTip = (booking: BookingParams) => toInfos(booking, 'order_tip');
const toUnansweredRequest = (booking: BookingParams) =>
  toInfos(booking, 'proposal_exclusive_pro_no_response');

/** The push notifications about bookings. */
export const BOOKING_PUSHES: BookingPush[] = [
  ['order', 'new_message', ['messages', 'previews'], toMessages],
  ['order', 'confirmed', ['notifications', 'pendingPreviews', 'pendingPotentials', 'booking'], toCelebration],
  ['order', 'preparation_message', ['notifications', 'pendingPreviews', 'booking'], toStatusDetails],
  ['order', 'user_late', ['previews', 'notifications', 'booking'], toMessages],
  ['order', 'pro_cancellation', ['previews', 'notifications', 'booking'], toInfos],
  ['order', 'customer_survey', ['notifications', 'pendingPreviews', 'booking']],
  ['order', 'debit_preauthorization_failed', ['notifications', 'pendingPreviews', 'booking']],
  ['order', 'debit_failed', ['notifications', 'pendingPreviews', 'booking']],
  ['order', 'pro_change_applied', ['notifications', 'pendingPreviews', 'booking']],
  ['order', 'cancellation_fees_reduced', ['previews', 'booking'], toInfos],
  ['order', 'order_pro_replacement', ['previews', 'pendingPotentials', 'booking'], toInfos],
  ['order', 'order_change_request_accepted', ['previews', 'booking'], toInfos],
  ['order', 'user_tip', ['pastPreviews', 'booking'], toTip],
  ['potential', 'no_pros', ['pendingPreviews', 'notifications', 'booking'], toInfos],
  ['potential', 'counter_proposal_expired', ['pendingPreviews', 'notifications', 'booking']],
  ['potential', 'new_counter_proposal', ['pendingPreviews', 'notifications', 'booking'], toInfos],
  [
    'potential',
    'exclusive_pro_no_response',
    ['pendingPreviews', 'notifications', 'booking'],
    toUnansweredRequest,
  ],
  ['potential', 'order_pro_replacement', ['previews', 'booking'], toInfos],
  ['potential', 'order_pro_cancellation', ['previews', 'booking'], toInfos],
];
