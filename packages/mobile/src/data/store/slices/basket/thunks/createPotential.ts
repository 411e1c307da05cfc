import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import { potentials } from '@/data/endpoints/potentials';
import { tryOrReport } from '@/integrations/tryOrReport';
import { type Action, createAction, type Thunk } from '../../../conventions/actions';
import { apiCall, dispatchError } from '../../../conventions/apiCall';
import { takeLatest } from '../../../conventions/takeLatest';
import { UPDATE_LAST_POTENTIAL_ZIP_CODE } from '../../users/actionTypes';
import * as types from '../actionTypes';
import { generatePotential, type StateToBook } from './generatePotential';

// Both book the given state. The current one can be newer than what the customer has confirmed.

/** Checks whether the basket can be booked, and how it has to be paid. */
export const validatePotential = takeLatest(
  (state: StateToBook): Thunk<Promise<Action>> =>
    apiCall(types.POTENTIAL_VALIDATION, async () => potentials.validate(generatePotential(state))),
);

/** Creates the booking. Throws if the request fails, for example because the bank has to authenticate the payment. */
export const createPotential =
  (
    state: StateToBook,
    /** Gets the booking as the server has sent it. Its errors don't affect the booking. */
    trackingCallback?: (booking: Serialized<PotentialRecord>) => unknown,
  ): Thunk<Promise<PotentialRecord>> =>
  async (dispatch) => {
    dispatch({ type: types.POTENTIAL_START_CREATION });
    try {
      const response = await potentials.create(generatePotential(state));
      const potential = bookingMapper(response);
      dispatch({ type: types.POTENTIAL_CREATED, potential });
      tryOrReport(() => trackingCallback?.(response));
      dispatch(createAction(UPDATE_LAST_POTENTIAL_ZIP_CODE, { zipCode: potential.zip_code }));
      return potential;
    } catch (error) {
      dispatchError(dispatch, types.POTENTIAL_CREATION_ERROR, error);
      throw error;
    }
  };
