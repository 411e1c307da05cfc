import { keepPreviousData, useMutation, useQuery } from '@tanstack/react-query';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { findSessionToCancel, getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import { hasMoved } from '@tolvik/common/bookings/hasMoved';
import { getRecurrenceOrders } from '@tolvik/common/bookings/recurrence';
import { isCancelled, isNotPending } from '@tolvik/common/bookings/status';
import type { Booking, BookingType } from '@tolvik/common/bookings/types';
import { sendChange } from '@/core/http/sendChange';
import { type CancelRequest, cancellations } from '@/data/endpoints/cancellations';
import { findNextOrder } from '@/data/endpoints/findNextOrder';
import { getBooking } from '@/data/endpoints/getBooking';
import { potentials } from '@/data/endpoints/potentials';
import { createBookingCancellationInfoQueryKey } from './bookingKeys';
import { fetchLatestOrCached } from './fetchLatestOrCached';
import type { QueryOptions } from './options';

export const CANCEL_DETAILS_MAX_LENGTH = 500;

/** Each session of a recurring booking has its own cancellation conditions. */
const getCancellableIds = (booking: Booking) => {
  const sessions = getRecurrenceOrders(booking);
  return (sessions.length > 0 ? sessions : [booking]).map(({ public_id }) => public_id);
};

/** The booking is part of the key, so that every change of it triggers a refetch. */
const cancellationInfoQuery = (booking: Booking) => ({
  queryKey: [
    ...createBookingCancellationInfoQueryKey(booking.public_id, 'order'),
    booking,
    'recurrence_orders' in booking ? booking.recurrence_orders : undefined,
  ],
  queryFn: async () => (await cancellations.getInfo(getCancellableIds(booking))).data,
});

export const useGetCancellationInfo = ({ booking, options }: { booking: Booking; options?: QueryOptions }) =>
  useQuery({
    ...cancellationInfoQuery(booking),
    // Without the conditions, the dialog would hide the field in which the customer is typing.
    placeholderData: keepPreviousData,
    ...options,
  });

type Cancellation = {
  type: BookingType;
  publicId: string;
  reason: string;
  reasonDetail?: string;
  shouldCancelAllRecurrences?: boolean;
  /** For an order: the booking on screen, the date of the session, and the fee that the customer accepts, in cents. */
  known?: { booking: Booking; appointment: string; fee: number };
};

const toRequest = ({
  type,
  reason,
  reasonDetail,
  shouldCancelAllRecurrences,
}: Cancellation): CancelRequest => ({
  reason,
  reason_detail: reasonDetail?.slice(0, CANCEL_DETAILS_MAX_LENGTH) || undefined,
  all_potential_orders: type === 'order' ? shouldCancelAllRecurrences : undefined,
});

/**
 * A cancelled order is not enough: another pro may have replaced the one on screen, or other sessions may be left. Only
 * a customer who cancels one of several sessions keeps the others.
 */
const isCancellationDone = async (publicId: string, { type, shouldCancelAllRecurrences }: Cancellation) => {
  const { data: booking } = await getBooking(type, publicId);
  if (!isCancelled(booking)) return false;
  if (!isOrder(booking) || !booking.potential_public_id) return true;
  const { potential_public_id: potentialId, pro } = booking;
  const next = (await findNextOrder(potentialId)) ?? (await potentials.get(potentialId)).data;
  const hasSamePro = isOrder(next) && next.pro?.public_id === pro?.public_id;
  return isNotPending(next) || (shouldCancelAllRecurrences === false && hasSamePro);
};

/**
 * If the session has been moved or the fee has risen meanwhile, nothing is cancelled, and the dialog shows the new date or
 * fee. When all sessions are cancelled, their dates don't matter. The caller must clear the cached booking: `publicId` may
 * be only one of its sessions.
 */
export const useCancelBooking = (afterCancel: () => void) => {
  const { mutate, isPending, error, reset } = useMutation({
    meta: { change: 'cancellation' },
    mutationFn: async (cancellation: Cancellation) => {
      const { type, known, shouldCancelAllRecurrences: isForAll = false } = cancellation;
      const infos = known ? await fetchLatestOrCached(cancellationInfoQuery(known.booking)) : [];
      const session = findSessionToCancel(infos, cancellation.publicId, isForAll);
      if (known && session) {
        const isMoved = !isForAll && hasMoved(known.appointment, session.appointment);
        if (isMoved || getCancellationFee(session) > known.fee) return false;
      }
      const publicId = session?.public_id ?? cancellation.publicId;
      await sendChange(
        () => cancellations.create(type, publicId, toRequest(cancellation)),
        () => isCancellationDone(publicId, cancellation),
      );
      return true;
    },
    onSuccess: (isSent) => {
      if (isSent) afterCancel();
    },
  });
  return {
    cancelBooking: mutate,
    isCancellingBooking: isPending,
    cancelBookingErrors: error,
    forgetErrors: reset,
  };
};
