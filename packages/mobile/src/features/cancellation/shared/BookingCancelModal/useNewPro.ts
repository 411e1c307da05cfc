import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import type { Booking } from '@tolvik/common/bookings/types';
import { useState } from 'react';
import { useSubmitApi } from '@/data/hooks/useSubmitApi';
import { clearCachedBooking } from '@/data/queries/bookingCache';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { followThunk } from '@/data/queries/followThunk';
import { refetchInBackground } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow } from '@/navigation/resets';

const { findNewPro, updatePotentialProGender } = actions.basket;

type Replacement = 'another pro' | 'a woman';

/** Asks for another pro. The order becomes a request again, and its screen opens. */
export const useNewPro = (booking: Booking, cancellationReason: string) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { isUpdating, isUpdated, errors, current } = useAppSelector(({ basket }) => basket.newPro);
  const [replacement, setReplacement] = useState<Replacement>();
  const publicId = getPotentialId(booking);

  const openRequest = () => {
    const { public_id, type } = current;
    if (!public_id || !type) return;
    const request = { public_id, type };
    clearCachedBooking(toBookingParams(request));
    navigation.dispatch(resetNavigationToBookingShow(request));
  };

  const [submit, isLoading, newProErrors] = useSubmitApi({
    isCalling: isUpdating,
    isSuccessful: isUpdated,
    errors,
    apiCall: async (newReplacement: Replacement) => {
      setReplacement(newReplacement);
      const request = dispatch(
        newReplacement === 'a woman'
          ? updatePotentialProGender({ booking, publicId, proGender: 'woman' })
          : findNewPro({ booking, publicId, cancellationReason, origin: 'order_cancellation' }),
      );
      await followThunk('new_pro', request);
      // The customer may have left the booking: then `openRequest` is not called.
      refetchInBackground();
    },
    onSuccess: openRequest,
    shouldResetOnSuccess: true,
  });

  return {
    askForNewPro: submit,
    isChangeProLoading: isLoading && replacement === 'another pro',
    isUpdatingPotentialProGender: isLoading && replacement === 'a woman',
    newProErrors,
  };
};
