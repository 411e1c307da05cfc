/*
 * Moves the app from a finished booking process to the booking itself. The thunk refreshes the
 * pending previews, puts the booking in the query cache, tracks it, empties the basket and then
 * replaces the navigation. It works from its arguments rather than from the basket, so the reset
 * loses nothing that the later steps need.
 */
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import { saveResult } from '@/data/queries/saveResult';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import type { RootState } from '@/data/store/store';
import { bookingCreated } from '@/integrations/tracking/bookingCreated';
import { tryOrReport } from '@/integrations/tryOrReport';
import { closeSheetsAndReset } from '@/navigation/mainStack';
import { resetNavigationToBookingShow, resetNavigationToItcWebView } from '@/navigation/resets';

type NewBooking = {
  booking: PotentialRecord;
  currentScreen: string;
  needsTaxCreditAccount: boolean;
};

/** Ends the booking process: resets the basket, and replaces all steps with the new booking. */
export const openBooking =
  ({ booking, currentScreen, needsTaxCreditAccount }: NewBooking): Thunk<void, RootState> =>
  (dispatch, getState) => {
    // Not awaited: previews on screen are fetched again while the steps below go on.
    queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
    // Its screen shows it at once, and fetches it again in the background.
    saveResult(createBookingQueryKey(booking.public_id, 'potential'), booking);
    tryOrReport(() =>
      bookingCreated({ booking, currentScreen, mode: 'creation', user: getCurrentUser(getState()) }),
    );
    dispatch(actions.basket.reset());
    // Comes after the cache is filled, so that the booking is already there when its screen
    // mounts.
    closeSheetsAndReset(
      needsTaxCreditAccount ? resetNavigationToItcWebView(booking) : resetNavigationToBookingShow(booking),
    );
  };
