/*
 * Finishes a created request: tracks it, refreshes the previews of pending bookings, and then
 * either continues a modification or opens the summary.
 */
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import type { Thunk } from '@/data/store/conventions/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import type { RootState } from '@/data/store/store';
import { continueModification } from '@/features/basket/shared/payment/continueModification';
import { bookingCreated } from '@/integrations/tracking/bookingCreated';
import { tryOrReport } from '@/integrations/tryOrReport';
import { navigationRef } from '@/navigation/navigationRef';
import { SCREENS } from '@/navigation/screens';
import type { AddToast } from '@/ui/toasts/useToast';

/** Called after the request was created. The basket is not reset, because the summary reads the request from there. */
export const openSummary =
  (potential: PotentialRecord, addToast: AddToast): Thunk<void, RootState> =>
  (dispatch, getState) => {
    // A request without a tracked object id is not tracked, but the steps below still run.
    if (potential.tracked_object_id) {
      tryOrReport(() =>
        bookingCreated({
          booking: potential,
          user: getCurrentUser(getState()),
          currentScreen: SCREENS.CHILDCARE_ALLOWANCE,
          mode: 'creation',
        }),
      );
    }
    // Drops the cached previews and fetches those on display again, since they were loaded before
    // this request existed.
    queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
    // A true result means that the modification goes on from here, so the summary must not open as
    // well.
    if (dispatch(continueModification(addToast))) return;
    navigationRef.navigate('MainStack', { screen: 'ChildcareRecurrentSummary' });
  };
