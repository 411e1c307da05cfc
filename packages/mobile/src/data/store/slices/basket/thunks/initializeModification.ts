import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { orders } from '@/data/endpoints/orders';
import { createAction, type Thunk } from '../../../conventions/actions';
import { dispatchError } from '../../../conventions/apiCall';
import { MODIFICATION_INITIALIZATION } from '../actionTypes';
import type { WithBasket } from '../reducer';

type Modification = {
  booking: Booking;
  /** The catalogue of the day when the booking was made. */
  universe: Universe;
  /** The only session to change, for a recurring cleaning. */
  recurrenceOrderPublicId?: string;
  shouldUpdateAllOccurrences?: boolean;
};

/** `abandoned` if the basket was reset during the request, for example to start another booking. */
type Outcome = 'ready' | 'failed' | 'abandoned';

/** Fills the basket with the booking to change. Fetches a single session first if necessary. */
export const initializeModification =
  ({
    booking,
    universe,
    recurrenceOrderPublicId,
    shouldUpdateAllOccurrences = true,
  }: Modification): Thunk<Promise<Outcome>, WithBasket> =>
  async (dispatch, getState) => {
    dispatch({ type: MODIFICATION_INITIALIZATION.START });
    const loadingModification = getState().basket.bookingToModify;
    const isAbandoned = () => getState().basket.bookingToModify !== loadingModification;
    try {
      const modified = recurrenceOrderPublicId
        ? bookingMapper((await orders.get(recurrenceOrderPublicId)).data)
        : booking;
      if (isAbandoned()) return 'abandoned';
      const payload = { booking: modified, universe, shouldUpdateAllOccurrences };
      dispatch(createAction(MODIFICATION_INITIALIZATION.SUCCESS, payload));
      return 'ready';
    } catch (error) {
      if (isAbandoned()) return 'abandoned';
      dispatchError(dispatch, MODIFICATION_INITIALIZATION.ERROR, error);
      return 'failed';
    }
  };
