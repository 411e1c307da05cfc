import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { orders } from '@/data/endpoints/orders';
import { createAction, type Operation } from '../../../conventions/actions';
import { dispatchError } from '../../../conventions/apiCall';
import { MODIFICATION_INITIALIZATION } from '../actionTypes';
import type { WithBasket } from '../reducer';

type Modification = {
  booking: Booking;
  /** The catalogue as it was when the booking was made. */
  universe: Universe;
  /** One session of a regular cleaning, when the customer changes only that one. */
  recurrenceOrderPublicId?: string;
  shouldUpdateAllOccurrences?: boolean;
};

/** Fills the basket with the booking to change: at once, unless the session must be fetched first. */
export const initializeModification =
  ({
    booking,
    universe,
    recurrenceOrderPublicId,
    shouldUpdateAllOccurrences = true,
  }: Modification): Operation<Promise<void>, WithBasket> =>
  async (dispatch, getState) => {
    const open = (modified: Booking) =>
      dispatch(
        createAction(MODIFICATION_INITIALIZATION.SUCCESS, {
          booking: modified,
          universe,
          shouldUpdateAllOccurrences,
        }),
      );

    dispatch({ type: MODIFICATION_INITIALIZATION.START });
    if (!recurrenceOrderPublicId) return void open(booking);

    // A customer who has begun something else meanwhile keeps their basket, also when that is another session.
    const opening = getState().basket.bookingToModify;
    const isAwaited = () => getState().basket.bookingToModify === opening;
    try {
      const { data } = await orders.get(recurrenceOrderPublicId);
      if (isAwaited()) open(bookingMapper(data));
    } catch (error) {
      if (isAwaited()) dispatchError(dispatch, MODIFICATION_INITIALIZATION.ERROR, error);
    }
  };
