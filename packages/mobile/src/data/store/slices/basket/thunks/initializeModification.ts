import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { isNotPending } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';
import { orders } from '@/data/endpoints/orders';
import { createAction, type Thunk } from '../../../conventions/actions';
import { dispatchError } from '../../../conventions/apiCall';
import { MODIFICATION_INITIALIZATION } from '../actionTypes';
import type { WithBasket } from '../reducer';

const t = translate('alerts');

type Modification = {
  booking: Booking;
  /** The catalogue of the day when the booking was made. */
  universe: Universe;
  /** The only session to change, for a recurring cleaning. */
  recurrenceOrderPublicId?: string;
  shouldUpdateAllOccurrences?: boolean;
};

/** Fills the basket with the booking to change. Fetches a single session first if necessary. */
export const initializeModification =
  ({
    booking,
    universe,
    recurrenceOrderPublicId,
    shouldUpdateAllOccurrences = true,
  }: Modification): Thunk<Promise<void>, WithBasket> =>
  async (dispatch, getState) => {
    const fillBasket = (modified: Booking) =>
      dispatch(
        createAction(MODIFICATION_INITIALIZATION.SUCCESS, {
          booking: modified,
          universe,
          shouldUpdateAllOccurrences,
        }),
      );

    dispatch({ type: MODIFICATION_INITIALIZATION.START });
    if (!recurrenceOrderPublicId) return void fillBasket(booking);

    // During the request, the customer may have started another booking or modification: keep that basket.
    const loadingModification = getState().basket.bookingToModify;
    const isAwaited = () => getState().basket.bookingToModify === loadingModification;
    try {
      const { data } = await orders.get(recurrenceOrderPublicId);
      // The pro may have cancelled the session since the list was loaded.
      if (isNotPending(data)) throw new Error(t('.booking_changed'));
      if (isAwaited()) fillBasket(bookingMapper(data));
    } catch (error) {
      if (isAwaited()) dispatchError(dispatch, MODIFICATION_INITIALIZATION.ERROR, error);
    }
  };
