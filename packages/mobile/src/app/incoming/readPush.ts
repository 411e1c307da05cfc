import type { BookingType } from '@tolvik/common/bookings/types';
import type { BookingParams } from '@/data/queries/bookingKeys';
import {
  type Destination,
  isBookingId,
  SPONSORSHIP,
  toCelebration,
  toInfos,
  toMessages,
  toStatusDetails,
} from './destinations';
import type { StaleData } from './refetchAfterPush';

type BookingPush = [
  type: BookingType,
  event: string,
  /** The cached responses that are stale after the event. */
  staleData: StaleData[],
  /** The screen that a tap opens, if there is one. */
  opens?: (booking: BookingParams) => Destination,
];

const toTip = (booking: BookingParams) => toInfos(booking, 'order_tip');
const toUnansweredRequest = (booking: BookingParams) =>
  toInfos(booking, 'proposal_exclusive_pro_no_response');

/** The push notifications about bookings. */
const BOOKING_PUSHES: BookingPush[] = [
  ['order', 'new_message', ['messages', 'previews'], toMessages],
  ['order', 'confirmed', ['notifications', 'pendingPreviews', 'bookings'], toCelebration],
  ['order', 'preparation_message', ['notifications', 'pendingPreviews', 'bookings'], toStatusDetails],
  ['order', 'user_late', ['previews', 'notifications', 'bookings'], toMessages],
  ['order', 'pro_cancellation', ['previews', 'notifications', 'bookings'], toInfos],
  ['order', 'customer_survey', ['notifications', 'pendingPreviews', 'bookings']],
  ['order', 'debit_preauthorization_failed', ['notifications', 'pendingPreviews', 'bookings']],
  ['order', 'debit_failed', ['notifications', 'pendingPreviews', 'bookings']],
  ['order', 'pro_change_applied', ['notifications', 'pendingPreviews', 'bookings']],
  ['order', 'cancellation_fees_reduced', ['previews', 'bookings'], toInfos],
  ['order', 'order_pro_replacement', ['previews', 'bookings'], toInfos],
  ['order', 'order_change_request_accepted', ['previews', 'bookings'], toInfos],
  ['order', 'user_tip', ['pastPreviews', 'bookings'], toTip],
  ['potential', 'no_pros', ['pendingPreviews', 'notifications', 'bookings'], toInfos],
  ['potential', 'counter_proposal_expired', ['pendingPreviews', 'notifications', 'bookings']],
  ['potential', 'new_counter_proposal', ['pendingPreviews', 'notifications', 'bookings'], toInfos],
  [
    'potential',
    'exclusive_pro_no_response',
    ['pendingPreviews', 'notifications', 'bookings'],
    toUnansweredRequest,
  ],
  ['potential', 'order_pro_replacement', ['previews', 'bookings'], toInfos],
  ['potential', 'order_pro_cancellation', ['previews', 'bookings'], toInfos],
];

/** The data of a push notification. It comes from outside, so the types of its values are unknown. */
type PushPayload = { type?: unknown; event?: unknown; id?: unknown };

type ParsedPush = { staleData: StaleData[]; destination?: Destination };

/** The cached responses that are stale after a push, and the screen that a tap on the push opens. */
export const readPush = ({ type, event, id }: PushPayload): ParsedPush => {
  if (type === 'user' && event === 'remind_unused_sponsor_promotion')
    return { staleData: [], destination: SPONSORSHIP };

  const push = BOOKING_PUSHES.find(([pushType, pushEvent]) => pushType === type && pushEvent === event);
  if (!push) return { staleData: [] };
  const [bookingType, , staleData, opens] = push;
  if (!isBookingId(id)) return { staleData };
  return { staleData, destination: opens?.({ bookingId: id, bookingType }) };
};
