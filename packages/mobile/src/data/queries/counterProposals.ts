import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { BookingType } from '@tolvik/common/bookings/types';
import { counterProposals, type RefusedProposal } from '@/data/endpoints/counterProposals';
import { createCounterProposalsQueryKey } from './bookingKeys';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from './bookingPreviews';
import type { QueryOptions } from './options';
import { forgetBooking, refreshBooking } from './refreshAnswers';

const toBooking = (bookingId: string) => ({ bookingId, bookingType: 'potential' as const });

type Potential = { potentialPublicId: string };

export const useGetCounterProposalsQuery = ({ potentialPublicId, ...options }: Potential & QueryOptions) => {
  const { data, error } = useQuery({
    queryKey: createCounterProposalsQueryKey(potentialPublicId),
    queryFn: async () => (await counterProposals.getAll(potentialPublicId)).data,
    ...options,
  });
  return { counterProposals: data, counterProposalsError: error };
};

type Acceptance = Potential & { counterProposalPublicId: string; appointment: string };

/** Whatever became of it, others may have gone, and the request may be an order by now. */
export const useAcceptCounterProposalMutation = (
  afterAccept: (booking: { public_id: string; type: BookingType }) => void,
  afterFailure: (error: Error) => void,
) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: ({ counterProposalPublicId, appointment }: Acceptance) =>
      counterProposals.accept(counterProposalPublicId, appointment),
    onSuccess: ({ data }, { potentialPublicId }) => {
      queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
      forgetBooking(toBooking(potentialPublicId));
      // The request finds its order by itself.
      afterAccept(data.orders?.[0] ?? { public_id: potentialPublicId, type: 'potential' });
    },
    onError: (failure, { potentialPublicId }) => {
      queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(potentialPublicId) });
      refreshBooking(toBooking(potentialPublicId));
      afterFailure(failure);
    },
  });
  return {
    acceptCounterProposal: mutate,
    isAcceptingCounterProposal: isPending,
    acceptCounterProposalError: error,
  };
};

type Refusal = Potential & { counterProposalPublicId: string; proposal: RefusedProposal };

/** The booking stays on screen, with what became of the refusal. */
export const useRefuseCounterProposalMutation = () => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: ({ counterProposalPublicId, proposal }: Refusal) =>
      counterProposals.refuse(counterProposalPublicId, proposal),
    onSuccess: (_, { potentialPublicId }) => {
      queryClient.invalidateQueries({ queryKey: createCounterProposalsQueryKey(potentialPublicId) });
    },
    // The answer alone may be lost, and the booking cancelled.
    onSettled: (_, __, { potentialPublicId }) => refreshBooking(toBooking(potentialPublicId)),
  });
  return {
    refuseCounterProposal: mutate,
    isRefusingCounterProposal: isPending,
    refuseCounterProposalError: error,
  };
};
