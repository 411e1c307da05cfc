import { useMutation, useQuery } from '@tanstack/react-query';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { sendChange } from '@/core/http/sendChange';
import { counterProposals, type RefusedProposal } from '@/data/endpoints/counterProposals';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { clearCachedBooking } from './bookingCache';
import { createCounterProposalsQueryKey } from './bookingKeys';
import type { QueryOptions } from './options';
import { refetchInBackground } from './queryClient';

type CounterProposalsQuery = QueryOptions & { potentialPublicId: string };

export const useGetCounterProposalsQuery = ({ potentialPublicId, ...options }: CounterProposalsQuery) =>
  useQuery({
    queryKey: createCounterProposalsQueryKey(potentialPublicId),
    queryFn: async () => (await counterProposals.getAll(potentialPublicId)).data,
    ...options,
  });

type ProposalIds = { potentialPublicId: string; counterProposalPublicId: string };

type Acceptance = ProposalIds & { appointment: string };

/**
 * Looks for the new order if the response was lost. An order at another time belongs to another pro, who has accepted the
 * request meanwhile.
 */
const findAcceptedOrder = async ({ potentialPublicId, appointment }: Acceptance) => {
  const id = (await potentials.getNextOrder(potentialPublicId))?.data?.public_id;
  const order = id ? (await orders.get(id)).data : undefined;
  return order?.appointment && localDateTime(order.appointment).isSame(appointment) ? order : false;
};

/** Returns the new order, if the server has sent it. */
export const useAcceptCounterProposalMutation = () => {
  const { mutate, isPending } = useMutation({
    meta: { change: 'proposal' },
    mutationFn: (acceptance: Acceptance) =>
      sendChange(
        async () => {
          const { counterProposalPublicId, appointment } = acceptance;
          const { data } = await counterProposals.accept(counterProposalPublicId, appointment);
          return data.orders?.[0];
        },
        () => findAcceptedOrder(acceptance),
      ),
    onSuccess: (_, { potentialPublicId: bookingId }) => {
      clearCachedBooking({ bookingId, bookingType: 'potential' });
    },
  });
  return { acceptCounterProposal: mutate, isAcceptingCounterProposal: isPending };
};

type Refusal = ProposalIds & { proposal: RefusedProposal };

/** Checks whether the proposal was refused if the response was lost. */
const isRefused = async ({ potentialPublicId, counterProposalPublicId, proposal }: Refusal) => {
  // The proposal also disappears when it expires, but then the request goes on.
  if (proposal.option === 'cancel')
    return (await potentials.get(potentialPublicId)).data.stage === 'Cancelled';
  const { data: others } = await counterProposals.getAll(potentialPublicId);
  return !others.some(({ public_id }) => public_id === counterProposalPublicId);
};

export const useRefuseCounterProposalMutation = () => {
  const { mutate, isPending } = useMutation({
    meta: { change: 'proposal' },
    mutationFn: (refusal: Refusal) =>
      sendChange(
        () => counterProposals.refuse(refusal.counterProposalPublicId, refusal.proposal),
        () => isRefused(refusal),
      ),
    // The refusal may have cancelled the request too.
    onSuccess: () => refetchInBackground(),
  });
  return { refuseCounterProposal: mutate, isRefusingCounterProposal: isPending };
};
