import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { watchSession } from '@/core/http/client';
import { sendChange } from '@/core/http/sendChange';
import { creditCards } from '@/data/endpoints/creditCards';
import { payment } from '@/integrations/payment/payment';
import { requireId } from '@/integrations/payment/requireId';
import { refetchInBackground } from './queryClient';

export const CREDIT_CARDS_QUERY_KEY = ['credit_cards'];

/**
 * The customer's cards, newest last. If a refetch fails, returns the cached cards without an error. After a failed first
 * request, the error stays while the cards are requested again: a loader would replace the card that the customer types.
 */
export const useFetchCreditCards = () => {
  const { data, error, isPending } = useQuery({
    queryKey: CREDIT_CARDS_QUERY_KEY,
    queryFn: creditCards.get,
  });
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);
  return {
    creditCards: data,
    creditCardsError: data ? undefined : (lastError ?? undefined),
    isCreditCardsLoading: isPending && !lastError,
  };
};

const isSaved = async (stripeId?: string) =>
  (await creditCards.get()).some(({ stripe_id }) => stripe_id === stripeId);

const refetchCreditCards = () => refetchInBackground({ queryKey: CREDIT_CARDS_QUERY_KEY });

/** Saves the card that was typed in the card field, which must be mounted. */
export const useCreateCreditCards = (afterCreation: () => void) => {
  const { mutate, isPending, error } = useMutation({
    mutationFn: async () => {
      const isSameSession = watchSession();
      const { client_secret } = await creditCards.initiate();
      const outcome = await payment.confirmSetupIntent(client_secret);
      const setupIntentId = requireId('setupIntentId', outcome);
      // The bank can take minutes: by now, another customer may have signed in.
      if (!isSameSession()) throw new Error('The customer signed out before the bank confirmed the card');
      await sendChange(
        () => creditCards.create(setupIntentId),
        () => isSaved(outcome.paymentMethodId),
      );
    },
    onSuccess: () => {
      refetchCreditCards();
      afterCreation();
    },
    meta: { change: 'card' },
  });
  return {
    createCreditCards: () => mutate(),
    isCreatingCreditCards: isPending,
    createCreditCardsError: error ?? undefined,
  };
};

export const useDeleteCreditCards = (afterDeletion: () => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'card_deletion' },
    mutationFn: (stripeId: string) =>
      sendChange(
        () => creditCards.delete(stripeId),
        async () => !(await isSaved(stripeId)),
      ),
    onSuccess: () => {
      refetchCreditCards();
      afterDeletion();
    },
  });
  return {
    deleteCreditCards: mutate,
    isDeletingCreditCards: isPending,
    deleteCreditCardsError: error ?? undefined,
  };
};
