import { useIsMutating, useMutation } from '@tanstack/react-query';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/data/http/errors';
import { queryClient } from '@/data/queries/queryClient';
import { refreshAnswers } from '@/data/queries/refreshAnswers';
import { useAppDispatch } from '@/data/store/store';
import { withoutUpdates } from '@/integrations/updates/holdUpdates';
import { payForBooking } from './payForBooking';
import type { PaymentChoice } from './paymentChoice';

const PAYMENT = { mutationKey: ['payment'] };

/** Known at once, when the screen may not have been drawn again yet. */
export const isPayingNow = () => queryClient.isMutating(PAYMENT) > 0;

/** What changes the price is locked meanwhile, so that the price on screen is the one that is paid. */
export const useIsPaying = () => useIsMutating(PAYMENT, queryClient) > 0;

/** One payment at a time in the whole app. It goes on to its end, also when its screen is gone. */
export const usePaymentMutation = () => {
  const dispatch = useAppDispatch();
  const { mutateAsync, data, error } = useMutation({
    ...PAYMENT,
    mutationFn: (choice: PaymentChoice) => withoutUpdates(() => dispatch(payForBooking(choice))),
    onError: (failure) => errorNotifier.notify(toError(failure)),
    // The booking may be there although no answer says so.
    onSettled: () => refreshAnswers(['pendingPreviews']),
  });

  return {
    /** Gives the booking, if there is one in the end. */
    pay: async (choice: PaymentChoice) => (isPayingNow() ? null : mutateAsync(choice).catch(() => null)),
    isPaying: useIsPaying(),
    isPaid: Boolean(data),
    failure: error ? toError(error).message : undefined,
  };
};
