import { useMutation, useQuery } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { BookingType } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { isRejection } from '@/core/http/ApiError';
import { sendChange } from '@/core/http/sendChange';
import { counterProposals, type RefusedProposal } from '@/data/endpoints/counterProposals';
import { findNextOrder } from '@/data/endpoints/findNextOrder';
import { potentials } from '@/data/endpoints/potentials';
import { clearCachedBooking } from './bookingCache';
import {
  createBookingNextOrderIdQueryKey,
  createBookingQueryKey,
  createCounterProposalsQueryKey,
} from './bookingKeys';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from './bookingPreviews';
import type { QueryOptions } from './options';
import { refetchInBackground } from './queryClient';
import { saveResult } from './saveResult';

type PotentialId = { potentialPublicId: string };

export const useGetCounterProposalsQuery = ({
  potentialPublicId,
  ...options
}: PotentialId & QueryOptions) => {
  const { data, error, isLoading } = useQuery({
    queryKey: createCounterProposalsQueryKey(potentialPublicId),
    queryFn: async () => (await counterProposals.getAll(potentialPublicId)).data,
    ...options,
  });
  return { counterProposals: data, counterProposalsError: error, isLoading };
};

type Acceptance = PotentialId & { counterProposalPublicId: string; appointment: string };

/**
 * Returns the order that was created for the accepted proposal. If the next order has another time, another pro has
 * accepted the potential meanwhile.
 */
const findAcceptedOrder = async ({ potentialPublicId, appointment }: Acceptance) => {
  const order = await findNextOrder(potentialPublicId);
  return order !== undefined && localDateTime(order.appointment ?? '').isSame(appointment) && order;
};

/**
 * If another pro has accepted the potential, the screen shows the order at once. Call it before the notice that a
 * proposal has expired, which mentions the order.
 */
const showNextOrder = async (potentialPublicId: string) => {
  const order = await findNextOrder(potentialPublicId).catch(() => undefined);
  if (!order) return false;
  const { public_id } = order;
  saveResult(createBookingQueryKey(public_id, 'order'), bookingMapper(order));
  const nextOrderIdKey = createBookingNextOrderIdQueryKey(potentialPublicId, 'potential');
  saveResult(nextOrderIdKey, { public_id });
  return true;
};

export const useAcceptCounterProposalMutation = (
  afterAccept: (booking: { public_id: string; type: BookingType }) => void,
  onExpired: (rejection: Error) => void,
) => {
  const { mutate, isPending, error, reset } = useMutation({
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
    onSuccess: (order, { potentialPublicId }) => {
      const potential = { bookingId: potentialPublicId, bookingType: 'potential' } as const;
      clearCachedBooking(potential, PENDING_BOOKING_PREVIEWS_QUERY_KEY);
      // Without an order in the response, open the potential: its screen finds the order.
      afterAccept(order ?? { public_id: potentialPublicId, type: 'potential' });
    },
    onError: async (failure, { potentialPublicId }) => {
      if (!isRejection(failure)) return;
      await showNextOrder(potentialPublicId);
      onExpired(failure);
    },
  });
  return {
    acceptCounterProposal: mutate,
    isAcceptingCounterProposal: isPending,
    acceptCounterProposalError: error,
    forgetAcceptance: reset,
  };
};

type Refusal = PotentialId & { counterProposalPublicId: string; proposal: RefusedProposal };

/** `expired`: the proposal no longer exists, so the server has not applied the option that the customer chose. */
type RefusalOutcome = 'refused' | 'expired';

/** Refetches the booking after a success. The old data stays on screen meanwhile. */
export const useRefuseCounterProposalMutation = (
  afterRefuse: (outcome: RefusalOutcome, proposal: RefusedProposal) => void,
) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'proposal' },
    mutationFn: ({ potentialPublicId, counterProposalPublicId, proposal }: Refusal) =>
      sendChange<RefusalOutcome>(
        async () => {
          await counterProposals.refuse(counterProposalPublicId, proposal);
          return 'refused';
        },
        async () => {
          const isForCancellation = proposal.option === 'cancel';
          if (isForCancellation && (await potentials.get(potentialPublicId)).data.stage === 'Cancelled')
            return 'refused';
          if (await showNextOrder(potentialPublicId)) return 'expired';
          const { data: others } = await counterProposals.getAll(potentialPublicId);
          const isGone = !others.some(({ public_id }) => public_id === counterProposalPublicId);
          return isGone && (isForCancellation ? 'expired' : 'refused');
        },
      ),
    onSuccess: (outcome, { proposal }) => {
      refetchInBackground();
      afterRefuse(outcome, proposal);
    },
  });
  return {
    refuseCounterProposal: mutate,
    isRefusingCounterProposal: isPending,
    refuseCounterProposalError: error,
  };
};
