import { isOrder } from '@tolvik/common/bookings/bookingType';
import { findSessionToCancel } from '@tolvik/common/bookings/cancellationFee';
import { getRecurrenceOrders, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import { isPending } from '@tolvik/common/bookings/status';
import type { Booking, CancellationInfo } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import type { RecurrentOrderCancelOption } from './cancelReasons';

export type SessionsToCancel = {
  recurrentOrderCancelOption?: RecurrentOrderCancelOption;
  /** The session to cancel with the option "only_this". */
  selectedRecurrenceOrderPublicId?: string;
};

type Conditions = SessionsToCancel & {
  booking: Booking;
  /** Undefined until the server has responded. */
  cancellationData?: CancellationInfo[];
};

/** The customer can cancel either one session of these orders, or all of them. */
export const isRecurrentOrder = (booking: Booking) =>
  isOrder(booking) && Boolean(booking.recurrence_orders?.length);

/** The session on screen is over or cancelled, but others of the same regular booking are left. */
export const hasOnlyLaterSessions = (booking: Booking) => !isPending(booking) && isRecurrentOrder(booking);

/**
 * The pro whose sessions can be cancelled, or the request. Undefined if there is nothing to cancel. If the pro has only
 * cancelled the next session of a regular booking, the others are left. `next` is the first of these: it may be with
 * another pro.
 */
export const getCancelSubject = (booking: Booking, next?: Booking) => {
  const hasLaterSessions = hasOnlyLaterSessions(booking);
  if (!isPending(booking) && !hasLaterSessions) return undefined;
  const session = hasLaterSessions && next && isOrder(next) ? next : booking;
  return (isOrder(session) && session.pro?.public_id) || booking.type;
};

/** Occasional childcare offers no list of reasons: the reason is always "other". */
export const hasFixedReason = (booking: Booking) =>
  isChildcareReference(booking.universe) && !isRecurringChildcare(booking);

export const getOrderCancellationInfo = ({
  booking,
  cancellationData,
  recurrentOrderCancelOption: option,
  selectedRecurrenceOrderPublicId: sessionId,
}: Conditions) => {
  const publicId = (option === 'only_this' && sessionId) || booking.public_id;
  const info = findSessionToCancel(cancellationData ?? [], publicId, option === 'all');
  return {
    orderPublicIdToCancel: info?.public_id ?? publicId,
    currentOrderCancellationInfo: info,
    /** With the dates of the conditions, which are fetched more often than the booking. */
    cancellableRecurrenceOrders: getRecurrenceOrders(booking).flatMap(({ public_id }) => {
      const session = cancellationData?.find((other) => other.public_id === public_id);
      return session?.cancellable ? [session] : [];
    }),
  };
};

/** False for an order until its conditions are loaded, and for a session that no longer exists. */
export const canBeCancelled = (conditions: Conditions) => {
  const { booking, recurrentOrderCancelOption: option, selectedRecurrenceOrderPublicId } = conditions;
  if (!isOrder(booking)) return true;
  const info = getOrderCancellationInfo(conditions);
  if (!isRecurrentOrder(booking)) return Boolean(info.currentOrderCancellationInfo?.cancellable);
  if (option === 'all') return Boolean(conditions.cancellationData);
  return info.cancellableRecurrenceOrders.some(
    ({ public_id }) => public_id === selectedRecurrenceOrderPublicId,
  );
};
