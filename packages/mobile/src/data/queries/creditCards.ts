import { useMutation, useQuery } from '@tanstack/react-query';
import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { creditCards } from '@/data/endpoints/creditCards';
import { sendChange } from '@/data/http/sendChange';
import { payment } from '@/integrations/payment/payment';
import { requireId } from '@/integrations/payment/requireId';
import { withUpdatesPaused } from '@/integrations/updates/pauseUpdates';
import { queryClient } from './queryClient';

export const CREDIT_CARDS_QUERY_KEY = ['credit_cards'];

/** The customer's cards, newest last. If a refetch fails, returns the cached cards without an error. */
export const useFetchCreditCards = () => {
  const { data, error, isPending } = useQuery({
    queryKey: CREDIT_CARDS_QUERY_KEY,
    queryFn: creditCards.get,
  });
  return {
    creditCards: data,
    creditCardsError: data ? undefined : (error ?? undefined),
    isCreditCardsLoading: isPending,
  };
};

const refreshCreditCards = () => queryClient.invalidateQueries({ queryKey: CREDIT_CARDS_QUERY_KEY });

/** Saves the card that was typed in the card field, which must be mounted. */
export const useCreateCreditCards = (afterCreation: () => void) => {
  const { mutate, isPending, error } = useMutation({
    // The bank can open its own app. If an update restarted ours meanwhile, the card would be lost.
    mutationFn: () =>
      withUpdatesPaused(async () => {
        const known = queryClient.getQueryData<SavedCreditCard[]>(CREDIT_CARDS_QUERY_KEY);
        const { client_secret } = await creditCards.initiate();
        const setupIntentId = requireId('setupIntentId', await payment.confirmSetupIntent(client_secret));
        await sendChange(
          () => creditCards.create(setupIntentId),
          async () => known !== undefined && (await creditCards.get()).length > known.length,
        );
      }),
    onSuccess: () => {
      refreshCreditCards();
      afterCreation();
    },
  });
  return {
    createCreditCards: () => mutate(),
    isCreatingCreditCards: isPending,
    createCreditCardsError: error ?? undefined,
  };
};

export const useDeleteCreditCards = (afterDeletion: () => void) => {
  const { mutate, isPending, error } = useMutation({
    mutationFn: (stripeId: string) =>
      sendChange(
        () => creditCards.delete(stripeId),
        async () => !(await creditCards.get()).some(({ stripe_id }) => stripe_id === stripeId),
        { checksRejections: true },
      ),
    onSuccess: () => {
      refreshCreditCards();
      afterDeletion();
    },
  });
  return {
    deleteCreditCards: mutate,
    isDeletingCreditCards: isPending,
    deleteCreditCardsError: error ?? undefined,
  };
};
