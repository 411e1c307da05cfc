/*
 * Reads the pauses of a recurring booking and adds new ones. The server keeps them under the
 * potential, so both hooks work with its public id, even when the booking at hand is an order.
 * After a successful pause, the cached data of both is cleared before the caller's `afterPause`
 * runs.
 */
import { useMutation, useQuery } from '@tanstack/react-query';
import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { sendChange } from '@/core/http/sendChange';
import { potentials } from '@/data/endpoints/potentials';
import { clearCachedBooking } from './bookingCache';
import { createBookingPausesQueryKey, toBookingParams } from './bookingKeys';
import type { QueryOptions } from './options';

export const useGetPotentialPauses = ({ publicId, options }: { publicId: string; options?: QueryOptions }) =>
  useQuery({
    queryKey: createBookingPausesQueryKey(publicId, 'potential'),
    queryFn: async () => (await potentials.getPauses(publicId)).data,
    ...options,
  });

type NewPause = { booking: PausableOrder; startDate: DateTime; endDate: DateTime; reason: string };

export const usePauseRecurrence = (afterPause: () => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'pause' },
    // The dates are formatted once, because the check after a lost response compares these same
    // strings with the server's. A pause with the same start and end counts as this one, whatever
    // its reason.
    mutationFn: ({ booking, startDate, endDate, reason }: NewPause) => {
      const publicId = booking.potential_public_id;
      const start_date = formatStandardDate(startDate);
      const end_date = formatStandardDate(endDate);
      return sendChange(
        () => potentials.pause(publicId, { start_date, end_date, reason }),
        async () => {
          const { data: pauses } = await potentials.getPauses(publicId);
          return pauses.some((pause) => pause.start_date === start_date && pause.end_date === end_date);
        },
      );
    },
    onSuccess: (_, { booking }) => {
      clearCachedBooking(toBookingParams(booking));
      // The pauses are cached under the request.
      clearCachedBooking({ bookingId: booking.potential_public_id, bookingType: 'potential' });
      // Runs last, so a screen that it opens does not start from the cached booking without the
      // pause.
      afterPause();
    },
  });
  return { pauseRecurrence: mutate, isPausingRecurrence: isPending, pauseRecurrenceErrors: error };
};
