import type { ModificationRequest } from '@tolvik/common/basket/basketState';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { clearCachedBooking } from '@/data/queries/bookingCache';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { followThunk } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getPreviousBooking } from '@/data/store/slices/basket/selectors/bookings';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';
import { bookingUpdated } from '@/integrations/messenger/messengerEvents';
import { closeSheetsAndReset } from '@/navigation/closeSheetsAndReset';
import { getMainStack } from '@/navigation/getMainStack';
import { isModalRoute } from '@/navigation/modalRoutes';
import { removeSteps } from '@/navigation/removeSteps';
import { resetNavigationToBookingShow, resetOrderModificationFormAction } from '@/navigation/resets';
import { isBookingFunnelScreen } from '@/navigation/screens';

const sendBasket =
  (booking: Booking): Thunk<Promise<ModificationRequest<Booking>>, RootState> =>
  async (dispatch, getState) => {
    const state = getState();
    const request = {
      hasMembership: hasOrWantsMembership(state),
      config: getCurrentConfig(state),
      trackingCallback: bookingUpdated,
    };
    if (isOrder(booking)) {
      await followThunk('modification', dispatch(actions.basket.createOrderChangeRequest(request)));
      return getState().basket.orderChangeRequest;
    }
    await followThunk('modification', dispatch(actions.basket.updatePotential(request)));
    return getState().basket.potentialUpdate;
  };

const clearChanged = (booking: Booking) =>
  clearCachedBooking(toBookingParams(booking), PENDING_BOOKING_PREVIEWS_QUERY_KEY);

type Callbacks = {
  onChanged: (booking: Booking) => void;
  /** Someone else has changed the booking, so nothing was sent. */
  onOutdated: () => void;
};

/** Whether the customer still sees a step of the change, perhaps below a dialog. */
const isChanging = () => {
  const screen = getMainStack()?.routes.findLast(({ name }) => !isModalRoute(name));
  return isBookingFunnelScreen(screen?.name ?? '');
};

/**
 * Sends the changed basket, then opens the changed booking, even if the customer has gone back to an earlier step in the
 * meantime. For an order, the messages open instead: the pro still has to agree, and answers there.
 */
export const changeBooking =
  (booking: Booking, { onChanged, onOutdated }: Callbacks): Thunk<Promise<void>, RootState> =>
  async (dispatch, getState) => {
    const { result: changed, isOutdated } = await dispatch(sendBasket(booking));
    // If the customer has started another booking, don't interrupt it. The basket no longer
    // holds the result of this request, so only clear the old booking from the cache.
    if (getPreviousBooking(getState()) !== booking) return clearChanged(booking);
    if (!changed) {
      // The chosen time may be taken or too soon.
      dispatch(actions.basket.refetchTimeSlots());
      return;
    }
    if (isOutdated) onOutdated();
    else onChanged(changed);
    clearChanged(changed);
    dispatch(actions.basket.reset());
    // The customer has gone home or opened a push in the meantime: don't interrupt them, the toast says enough.
    if (!isChanging()) return removeSteps(isBookingFunnelScreen);
    closeSheetsAndReset(
      isOrder(changed) && !isOutdated
        ? resetOrderModificationFormAction(changed)
        : resetNavigationToBookingShow(changed),
    );
  };
