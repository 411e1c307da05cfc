import { useMutation, useQuery } from '@tanstack/react-query';
import { getRecurrenceOrders } from '@tolvik/common/bookings/recurrence';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking, BookingType } from '@tolvik/common/bookings/types';
import { type CancelRequest, cancellations } from '@/data/endpoints/cancellations';
import { getBooking } from '@/data/endpoints/getBooking';
import { sendChange } from '@/data/http/sendChange';
import { createBookingCancellationInfoQueryKey } from './bookingKeys';
import type { QueryOptions } from './options';

export const CANCEL_DETAILS_MAX_LENGTH = 500;

/** Each session of a recurring booking has its own cancellation conditions. */
const getCancellableIds = (booking: Booking) => {
  const sessions = getRecurrenceOrders(booking);
  return (sessions.length > 0 ? sessions : [booking]).map(({ public_id }) => public_id);
};

/** The booking is part of the key, so that every change of it triggers a refetch. */
export const useGetCancellationInfo = ({ booking, options }: { booking: Booking; options?: QueryOptions }) =>
  useQuery({
    queryKey: [
      ...createBookingCancellationInfoQueryKey(booking.public_id, 'order'),
      booking,
      'recurrence_orders' in booking ? booking.recurrence_orders : undefined,
    ],
    queryFn: async () => (await cancellations.getInfo(getCancellableIds(booking))).data,
    ...options,
  });

type Cancellation = {
  type: BookingType;
  publicId: string;
  reason: string;
  reasonDetail?: string;
  shouldCancelAllRecurrences?: boolean;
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

/** Does not refetch the booking: the caller knows which queries are on screen. */
export const useCancelBooking = (afterCancel: () => void) => {
  const { mutate, isPending, error } = useMutation({
    mutationFn: (cancellation: Cancellation) =>
      sendChange(
        () => cancellations.create(cancellation.type, cancellation.publicId, toRequest(cancellation)),
        async () => isCancelled((await getBooking(cancellation.type, cancellation.publicId)).data),
        { checksRejections: true },
      ),
    onSuccess: () => afterCancel(),
  });
  return { cancelBooking: mutate, isCancellingBooking: isPending, cancelBookingErrors: error };
};
