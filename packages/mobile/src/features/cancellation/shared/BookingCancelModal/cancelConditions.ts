import { isOrder } from '@tolvik/common/bookings/bookingType';
import { findSessionToCancel } from '@tolvik/common/bookings/cancellationFee';
import { getRecurrenceOrders, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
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

/** Occasional childcare offers no list of reasons: the reason is always "other". */
export const hasFixedReason = (booking: Booking) =>
  isChildcareReference(booking.universe) && !isRecurringChildcare(booking);

export const getCancellableSessions = (booking: Booking, cancellationData: CancellationInfo[] = []) =>
  getRecurrenceOrders(booking).filter(({ public_id }) =>
    cancellationData.some((info) => info.public_id === public_id && info.cancellable),
  );

/** The session that the cancellation is about, or with which it starts. Undefined for a request. */
export const getSessionToCancel = ({
  booking,
  cancellationData = [],
  recurrentOrderCancelOption,
  selectedRecurrenceOrderPublicId = booking.public_id,
}: Conditions) =>
  findSessionToCancel(
    cancellationData,
    selectedRecurrenceOrderPublicId,
    recurrentOrderCancelOption === 'all',
  );

/** False for an order until its conditions are loaded, and for a session that no longer exists. */
export const canBeCancelled = (conditions: Conditions) => {
  const { booking, cancellationData, selectedRecurrenceOrderPublicId } = conditions;
  if (!isOrder(booking)) return true;
  if (conditions.recurrentOrderCancelOption === 'all') return cancellationData !== undefined;
  if (isRecurrentOrder(booking) && !selectedRecurrenceOrderPublicId) return false;
  return Boolean(getSessionToCancel(conditions)?.cancellable);
};
