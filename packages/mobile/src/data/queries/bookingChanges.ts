import { useMutation, useQueryClient } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking, PotentialRecord } from '@tolvik/common/bookings/types';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { unwrapAnswer } from '@/data/store/conventions/answer';
import { createBookingQueryKey } from './bookingKeys';

/** What a customer changes of a booking while they look at it. A failure stays in the error of each hook. */

export const useGiveTip = (afterTip: () => void) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: ({ orderId, amount }: { orderId: string; amount: number }) => orders.tip(orderId, amount),
    onSuccess: ({ data }, { orderId }) => {
      queryClient.setQueryData(createBookingQueryKey(orderId, 'order'), bookingMapper(data));
      afterTip();
    },
  });
  return { giveTip: mutate, isGivingTip: isPending, giveTipError: error };
};

export const useReportLatePro = (afterReport: () => void) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: (orderId: string) => orders.alertProLate(orderId),
    onSuccess: (_, orderId) => {
      afterReport();
      queryClient.invalidateQueries({ queryKey: createBookingQueryKey(orderId, 'order') });
    },
  });
  return { reportLatePro: mutate, isReportingLatePro: isPending, reportLateProError: error };
};

/** An order still belongs to the request that it came from. */
export const getPotentialId = (booking: Booking) =>
  (isOrder(booking) && booking.potential_public_id) || booking.public_id;

type TaxCreditInterest = { booking: Booking; isInterested: boolean; shouldRedirectAfterUpdate: boolean };

export const useUpdateInstantTaxCreditInterested = (
  afterUpdate: (shouldRedirectAfterUpdate: boolean) => void,
) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: ({ booking, isInterested }: TaxCreditInterest) =>
      potentials.setInstantTaxCreditInterest(getPotentialId(booking), isInterested),
    onSuccess: (_, { booking, shouldRedirectAfterUpdate }) => {
      const isRefreshed = queryClient.invalidateQueries({
        queryKey: createBookingQueryKey(booking.public_id, booking.type),
      });
      afterUpdate(shouldRedirectAfterUpdate);
      // Until the booking is there as changed, its button would offer the same change once more.
      return isRefreshed;
    },
  });
  return {
    updateInstantTaxCreditInterested: mutate,
    isUpdatingInstantTaxCreditInterested: isPending,
    updateInstantTaxCreditInterestedError: error,
  };
};

export const useAcceptOtherPros = (afterAccept: () => void) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: (potentialId: string) => potentials.acceptOtherPros(potentialId),
    onSuccess: ({ data }, potentialId) => {
      queryClient.setQueryData(createBookingQueryKey(potentialId, 'potential'), bookingMapper(data));
      afterAccept();
    },
  });
  return { acceptOtherPros: mutate, isSavingAcceptOtherPros: isPending, acceptOtherProsError: error };
};

export const useFindNewPro = (afterFind: (potential: PotentialRecord) => void) => {
  const queryClient = useQueryClient();
  const { mutate, isPending, error } = useMutation({
    mutationFn: async (request: Parameters<typeof potentials.findNewPro>[0]) =>
      bookingMapper(unwrapAnswer(await potentials.findNewPro(request))),
    onSuccess: (potential, { publicId }) => {
      queryClient.setQueryData(createBookingQueryKey(publicId, 'potential'), potential);
      afterFind(potential);
    },
  });
  return { findNewPro: mutate, isFindingNewPro: isPending, findNewProError: error };
};
