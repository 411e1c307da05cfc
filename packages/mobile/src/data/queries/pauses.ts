import { useMutation, useQuery } from '@tanstack/react-query';
import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import { findPausedSession, type PauseConditions } from '@tolvik/common/bookings/pauseConditions';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { sendChange } from '@/core/http/sendChange';
import { cancellations } from '@/data/endpoints/cancellations';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { clearCachedBooking } from './bookingCache';
import { createBookingPausesQueryKey, createBookingQueryKey, toBookingParams } from './bookingKeys';
import { fetchLatestOrCached } from './fetchLatestOrCached';
import type { QueryOptions } from './options';
import { queryClient } from './queryClient';

export const useGetPotentialPauses = ({ publicId, options }: { publicId: string; options?: QueryOptions }) =>
  useQuery({
    queryKey: createBookingPausesQueryKey(publicId, 'potential'),
    queryFn: async () => (await potentials.getPauses(publicId)).data,
    ...options,
  });

export type PausePeriod = { booking: PausableOrder; startDate: DateTime; endDate: DateTime };

/** Loads the order again, because the pro may have moved or cancelled the next session. */
const pauseConditionsQuery = ({ booking: { public_id }, startDate, endDate }: PausePeriod) => ({
  queryKey: [
    ...createBookingQueryKey(public_id, 'order'),
    'pause_conditions',
    formatStandardDate(startDate),
    formatStandardDate(endDate),
  ],
  queryFn: async (): Promise<PauseConditions> => {
    const session = findPausedSession((await orders.get(public_id)).data, startDate, endDate);
    if (!session) return { cancellable: true, fees: [] };
    const { data } = await cancellations.getInfo([session.public_id]);
    const info = data.find((conditions) => conditions.public_id === session.public_id);
    return info ?? { cancellable: false, fees: [] };
  },
});

export const useGetPauseConditions = (period: PausePeriod) => useQuery(pauseConditionsQuery(period));

/** `knownFee` is the fee that the customer has seen, in cents. */
type NewPause = PausePeriod & { reason: string; knownFee: number };

/** If the conditions have become worse meanwhile, nothing is sent, and the screen shows the new ones. */
export const usePauseRecurrence = (afterPause: () => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'pause' },
    mutationFn: async ({ reason, knownFee, ...period }: NewPause) => {
      const conditions = await fetchLatestOrCached(pauseConditionsQuery(period));
      if (!conditions.cancellable || getCancellationFee(conditions) > knownFee) return false;
      const publicId = period.booking.potential_public_id;
      const start_date = formatStandardDate(period.startDate);
      const end_date = formatStandardDate(period.endDate);
      await sendChange(
        () => potentials.pause(publicId, { start_date, end_date, reason }),
        async () => {
          const { data: pauses } = await potentials.getPauses(publicId);
          return pauses.some((pause) => pause.start_date === start_date && pause.end_date === end_date);
        },
      );
      return true;
    },
    onSuccess: (isSent, { booking }) => {
      if (!isSent) return;
      queryClient.invalidateQueries({
        queryKey: createBookingPausesQueryKey(booking.potential_public_id, 'potential'),
      });
      clearCachedBooking(toBookingParams(booking));
      afterPause();
    },
  });
  return { pauseRecurrence: mutate, isPausingRecurrence: isPending, pauseRecurrenceErrors: error };
};
