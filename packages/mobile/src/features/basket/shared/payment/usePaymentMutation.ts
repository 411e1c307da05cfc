import { useIsMutating, useMutation } from '@tanstack/react-query';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/core/http/errors';
import { queryClient } from '@/data/queries/queryClient';
import { isValidationRepeated } from '@/data/store/slices/basket/selectors/validation';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { payForBooking } from './payForBooking';
import type { PaymentChoice } from './paymentChoice';

const PAYMENT = { mutationKey: ['payment'] };

/** For event handlers: reads the current value, even if the screen has not re-rendered yet. */
export const isPayingNow = () => queryClient.isMutating(PAYMENT) > 0;

/**
 * Used to disable controls that change the price, so that the customer pays the price on screen. Also true after "Book"
 * has been pressed while the basket is validated again, because the payment then starts by itself.
 */
export const useIsPaying = () => {
  const isValidatingAgain = useAppSelector(isValidationRepeated);
  return useIsMutating(PAYMENT, queryClient) > 0 || isValidatingAgain;
};

/** Allows one payment at a time in the whole app. The payment continues after its screen has unmounted. */
export const usePaymentMutation = () => {
  const dispatch = useAppDispatch();
  const { mutateAsync, data, error } = useMutation({
    ...PAYMENT,
    mutationFn: (choice: PaymentChoice) => dispatch(payForBooking(choice)),
    onError: (failure) => errorNotifier.notify(toError(failure)),
    meta: { change: 'booking' },
  });
  useSeenError(error);

  return {
    /** Resolves to the booking, or to null if there is none. */
    pay: async (choice: PaymentChoice) => (isPayingNow() ? null : mutateAsync(choice).catch(() => null)),
    isPaying: useIsPaying(),
    isPaid: Boolean(data),
    failure: error ? toError(error).message : undefined,
  };
};
