import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import { forgetBooking } from '@/data/queries/refreshAnswers';
import { actions } from '@/data/store/actions';
import type { Operation } from '@/data/store/conventions/actions';
import { replaceStack } from '@/navigation/replaceStack';
import { resetNavigationToBookingShow, resetOrderModificationFormAction } from '@/navigation/resets';

/** The end of a change: a pro still has to agree to that of an order, and answers in the messages. */
export const openChangedBooking =
  (booking: Booking): Operation<void> =>
  (dispatch) => {
    dispatch(actions.basket.reset());
    forgetBooking({ bookingId: booking.public_id, bookingType: booking.type });
    queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
    replaceStack(
      isOrder(booking) ? resetOrderModificationFormAction(booking) : resetNavigationToBookingShow(booking),
    );
  };
