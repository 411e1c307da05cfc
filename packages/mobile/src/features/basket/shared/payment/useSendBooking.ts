import { useIsMutating, useMutation } from '@tanstack/react-query';
import { NOOP } from '@/core/config/noop';
import { queryClient } from '@/data/queries/queryClient';
import type { Thunk } from '@/data/store/conventions/actions';
import { type RootState, useAppDispatch } from '@/data/store/store';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { potentialErrors } from './potentialErrors';

const NEW_BOOKING = { mutationKey: ['new booking'] };

/** For event handlers: reads the current value, even if the screen has not re-rendered yet. */
export const isSendingBookingNow = () => queryClient.isMutating(NEW_BOOKING) > 0;

/** Used to disable controls that change the price, so that the customer pays the price on screen. */
export const useIsSendingBooking = () => useIsMutating(NEW_BOOKING, queryClient) > 0;

/**
 * Sends one booking at a time in the whole app. It continues after its screen has unmounted. `createThunk` contains
 * everything from the press on the button to the new booking.
 */
export const useSendBooking = <Input, Outcome>(
  createThunk: (input: Input) => Thunk<Promise<Outcome>, RootState>,
  onError?: (error: Error) => void,
) => {
  const dispatch = useAppDispatch();
  const { mutateAsync, data, error } = useMutation({
    ...NEW_BOOKING,
    mutationFn: (input: Input) => dispatch(createThunk(input)),
    onError,
    meta: { change: 'booking' },
  });
  useSeenError(error);

  return {
    /** Resolves to undefined after an error, or if another booking is being sent. */
    send: async (input: Input) => (isSendingBookingNow() ? undefined : mutateAsync(input).catch(NOOP)),
    outcome: data,
    isSendingBooking: useIsSendingBooking(),
    errors: error ? potentialErrors(error) : [],
  };
};
