import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import { forgetBooking } from '@/data/queries/refreshAnswers';
import { refreshScreen } from '@/data/queries/refreshQueries';
import { actions } from '@/data/store/actions';
import type { Operation } from '@/data/store/conventions/actions';
import { getPreviousBooking } from '@/data/store/slices/basket/selectors/bookings';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';
import { bookingUpdated } from '@/integrations/messenger/messengerEvents';
import { replaceStack } from '@/navigation/replaceStack';
import { resetNavigationToBookingShow, resetOrderModificationFormAction } from '@/navigation/resets';

const sendBasket =
  (booking: Booking): Operation<Promise<Booking | null>, RootState> =>
  async (dispatch, getState) => {
    const state = getState();
    const request = {
      hasMembership: hasOrWantsMembership(state),
      config: getCurrentConfig(state),
      trackingCallback: bookingUpdated,
    };
    if (isOrder(booking)) {
      await dispatch(actions.basket.createOrderChangeRequest(request));
      return getState().basket.orderChangeRequest.result;
    }
    await dispatch(actions.basket.updatePotential(request));
    return getState().basket.potentialUpdate.result;
  };

const forgetAnswersAbout = (booking: Booking) => {
  forgetBooking(toBookingParams(booking));
  queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
};

/**
 * Sends the changed basket for the booking that it was made from, and opens that booking once the change is there,
 * also for a customer who has gone back meanwhile. A pro still has to agree to the change of an order, and answers in
 * the messages.
 */
export const changeBooking =
  (booking: Booking, onChanged: (booking: Booking) => void): Operation<Promise<void>, RootState> =>
  async (dispatch, getState) => {
    const changed = await dispatch(sendBasket(booking));
    // Who has begun something else stays with it. Their basket no longer tells what became of this booking.
    if (getPreviousBooking(getState()) !== booking) return forgetAnswersAbout(booking);
    if (!changed) return refreshScreen(queryClient);
    onChanged(changed);
    forgetAnswersAbout(changed);
    dispatch(actions.basket.reset());
    replaceStack(
      isOrder(changed) ? resetOrderModificationFormAction(changed) : resetNavigationToBookingShow(changed),
    );
  };
