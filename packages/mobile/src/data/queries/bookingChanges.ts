import { useIsMutating, useMutation } from '@tanstack/react-query';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import { isNotPending } from '@tolvik/common/bookings/status';
import type { Booking, PotentialRecord } from '@tolvik/common/bookings/types';
import type { ProGender } from '@tolvik/common/pros/types';
import { isRejection } from '@/core/http/ApiError';
import { sendChange } from '@/core/http/sendChange';
import { getBooking } from '@/data/endpoints/getBooking';
import { orders } from '@/data/endpoints/orders';
import { type NewProRequest, potentials } from '@/data/endpoints/potentials';
import { clearCachedBooking } from './bookingCache';
import { createBookingQueryKey } from './bookingKeys';
import { queryClient, refetchInBackground } from './queryClient';
import { saveResult } from './saveResult';

/** The changes that a customer can make on the screens of a booking. Each hook returns its error. */

const TIP = { mutationKey: ['tip'] };

type Tip = { orderId: string; amount: number };

export const useGiveTip = (afterTip: () => void) => {
  const { mutate, error } = useMutation({
    ...TIP,
    meta: { change: 'tip' },
    mutationFn: async ({ orderId, amount, mayBeGiven }: Tip & { mayBeGiven: boolean }) => {
      const known = mayBeGiven ? await orders.get(orderId) : undefined;
      if (known?.data.tip_amount) return known;
      return sendChange(
        () => orders.tip(orderId, amount),
        async () => {
          const order = await orders.get(orderId);
          return order.data.tip_amount === amount && order;
        },
      );
    },
    onSuccess: ({ data }, { orderId }) => {
      saveResult(createBookingQueryKey(orderId, 'order'), bookingMapper(data));
      afterTip();
    },
  });
  // Also true if the customer has left the booking and returned before the response: a second tip could be charged too.
  const isGivingTip = useIsMutating(TIP) > 0;
  return {
    // Without a clear refusal, the server may have received the last tip: a second one could be charged too.
    giveTip: (tip: Tip) => mutate({ ...tip, mayBeGiven: error !== null && !isRejection(error) }),
    isGivingTip,
    giveTipError: error,
  };
};

export const useReportLatePro = (afterReport: () => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'late_pro' },
    mutationFn: (orderId: string) =>
      sendChange(
        () => orders.alertProLate(orderId),
        async () => (await orders.get(orderId)).data.pro_late === true,
      ),
    onSuccess: () => {
      afterReport();
      refetchInBackground();
    },
  });
  return { reportLatePro: mutate, isReportingLatePro: isPending, reportLateProError: error };
};

type TaxCreditInterest = { booking: Booking; isInterested: boolean };

export const useUpdateInstantTaxCreditInterested = (afterUpdate: (isInterested: boolean) => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'tax_credit' },
    mutationFn: ({ booking, isInterested }: TaxCreditInterest) =>
      sendChange(
        () => potentials.setInstantTaxCreditInterest(getPotentialId(booking), isInterested),
        async () => {
          const { data } = await getBooking(booking.type, booking.public_id);
          return Boolean(data.instant_tax_credit_interested) === isInterested;
        },
      ),
    onSuccess: (_, { booking, isInterested }) => {
      const refetch = queryClient.invalidateQueries({
        queryKey: createBookingQueryKey(booking.public_id, booking.type),
      });
      afterUpdate(isInterested);
      // Stay pending until the refetch ends: with the old booking, the button would offer the same change again.
      return refetch;
    },
  });
  return {
    updateInstantTaxCreditInterested: mutate,
    isUpdatingInstantTaxCreditInterested: isPending,
    updateInstantTaxCreditInterestedError: error,
  };
};

export const useAcceptOtherPros = (afterAccept: () => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'new_pro' },
    mutationFn: (potentialId: string) =>
      sendChange(
        () => potentials.acceptOtherPros(potentialId),
        async () => {
          const potential = await potentials.get(potentialId);
          return Boolean(potential.data.switched_to_preferred_pro_choice) && potential;
        },
      ),
    onSuccess: ({ data }, potentialId) => {
      saveResult(createBookingQueryKey(potentialId, 'potential'), bookingMapper(data));
      // A pro may have accepted the request meanwhile: then the screen shows the order.
      refetchInBackground();
      afterAccept();
    },
  });
  return { acceptOtherPros: mutate, isSavingAcceptOtherPros: isPending, acceptOtherProsError: error };
};

/** The server has applied a change of pro if the request is pending again. */
const getPendingRequest = async (potentialId: string) => {
  const { data: potential } = await potentials.get(potentialId);
  return isNotPending(potential) ? false : potential;
};

type NewPro = NewProRequest | { publicId: string; proGender: ProGender };

/** Asks for another pro, or for one of a certain gender. The order is cancelled, and its request is pending again. */
export const useFindNewPro = (afterFind: (potential: PotentialRecord) => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'new_pro' },
    mutationFn: async (newPro: NewPro) =>
      bookingMapper(
        await sendChange(
          () =>
            'proGender' in newPro
              ? potentials.updatePotentialProGender(newPro)
              : potentials.findNewPro(newPro),
          () => getPendingRequest(newPro.publicId),
        ),
      ),
    onSuccess: (potential, { publicId }) => {
      // The cached next order is the one that has just been cancelled.
      clearCachedBooking({ bookingId: publicId, bookingType: 'potential' });
      saveResult(createBookingQueryKey(publicId, 'potential'), potential);
      afterFind(potential);
    },
  });
  return { findNewPro: mutate, isFindingNewPro: isPending, findNewProError: error };
};
