import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { potentials } from '@/data/endpoints/potentials';
import { sendChange } from '@/data/http/sendChange';
import { createBookingPausesQueryKey } from './bookingKeys';
import type { QueryOptions } from './options';

export const useGetPotentialPauses = ({ publicId, options }: { publicId: string; options?: QueryOptions }) =>
  useQuery({
    queryKey: createBookingPausesQueryKey(publicId, 'potential'),
    queryFn: async () => (await potentials.getPauses(publicId)).data,
    ...options,
  });

type NewPause = { publicId: string; startDate: DateTime; endDate: DateTime; reason: string };

/** Only refetches the pauses: the caller knows which other queries are on screen. */
export const usePauseRecurrence = (afterPause: () => void) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: ({ publicId, startDate, endDate, reason }: NewPause) => {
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
    onSuccess: (_, { publicId }) => {
      queryClient.invalidateQueries({ queryKey: createBookingPausesQueryKey(publicId, 'potential') });
      afterPause();
    },
  });
  return { pauseRecurrence: mutate, isPausingRecurrence: isPending, pauseRecurrenceErrors: error };
};
