import { useIsMutating, useMutation } from '@tanstack/react-query';
import { NOOP } from '@/core/config/noop';
import { queryClient } from '@/data/queries/queryClient';
import type { Thunk } from '@/data/store/conventions/actions';
import { type RootState, useAppDispatch } from '@/data/store/store';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { potentialErrors } from './potentialErrors';

const PAYMENT = { mutationKey: ['payment'] };

/** For event handlers: reads the current value, even if the screen has not re-rendered yet. */
export const isPayingNow = () => queryClient.isMutating(PAYMENT) > 0;

/** Used to disable controls that change the price, so that the customer pays the price on screen. */
export const useIsPaying = () => useIsMutating(PAYMENT, queryClient) > 0;

/**
 * Sends one booking at a time in the whole app. It continues after its screen has unmounted. `createThunk` contains
 * everything from the press on the button to the new booking.
 */
export const usePaymentMutation = <Input, Outcome>(
  createThunk: (input: Input) => Thunk<Promise<Outcome>, RootState>,
  onError?: (error: Error) => void,
) => {
  const dispatch = useAppDispatch();
  const { mutateAsync, data, error } = useMutation({
    ...PAYMENT,
    mutationFn: (input: Input) => dispatch(createThunk(input)),
    onError,
    meta: { change: 'booking' },
  });
  useSeenError(error);

  return {
    /** Resolves to undefined after an error, or if another booking is being sent. */
    send: async (input: Input) => (isPayingNow() ? undefined : mutateAsync(input).catch(NOOP)),
    outcome: data,
    isPaying: useIsPaying(),
    errors: error ? potentialErrors(error) : [],
  };
};
