import { useMutation, useQuery } from '@tanstack/react-query';
import { getRecurrenceOrders } from '@tolvik/common/bookings/recurrence';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking, BookingType } from '@tolvik/common/bookings/types';
import { sendChange } from '@/core/http/sendChange';
import { cancellations } from '@/data/endpoints/cancellations';
import { getBooking } from '@/data/endpoints/getBooking';
import { createBookingCancellationInfoQueryKey } from './bookingKeys';
import type { QueryOptions } from './options';

const CANCEL_DETAILS_MAX_LENGTH = 500;

type CancellationInfoQuery = { booking: Booking; options?: QueryOptions };

/** Whether an order can be cancelled, and at what price. Each session of a regular booking has its own conditions. */
export const useGetCancellationInfo = ({ booking, options }: CancellationInfoQuery) => {
  const sessions = getRecurrenceOrders(booking);
  const ids = (sessions.length > 0 ? sessions : [booking]).map(({ public_id }) => public_id);
  return useQuery({
    queryKey: [...createBookingCancellationInfoQueryKey(booking.public_id, 'order'), ids],
    queryFn: async () => (await cancellations.getInfo(ids)).data,
    ...options,
  });
};

type Cancellation = {
  type: BookingType;
  /** For one session of a regular booking, the id of this session. */
  publicId: string;
  reason: string;
  reasonDetail: string;
  /** Only for a regular booking. */
  shouldCancelAllRecurrences?: boolean;
};

/** The caller must clear the cached booking: `publicId` may be only one of its sessions. */
export const useCancelBooking = (afterCancel: (publicId: string) => void) => {
  const { mutate, isPending, error, reset } = useMutation({
    meta: { change: 'cancellation' },
    mutationFn: ({ type, publicId, reason, reasonDetail, shouldCancelAllRecurrences }: Cancellation) =>
      sendChange(
        () =>
          cancellations.create(type, publicId, {
            reason,
            reason_detail: reasonDetail.slice(0, CANCEL_DETAILS_MAX_LENGTH) || undefined,
            all_potential_orders: type === 'order' ? shouldCancelAllRecurrences : undefined,
          }),
        async () => isCancelled((await getBooking(type, publicId)).data),
      ),
    onSuccess: (_, { publicId }) => afterCancel(publicId),
  });
  return {
    cancelBooking: mutate,
    isCancellingBooking: isPending,
    cancelBookingErrors: error,
    forgetErrors: reset,
  };
};
