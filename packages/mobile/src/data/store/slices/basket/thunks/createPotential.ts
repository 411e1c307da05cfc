import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { potentials } from '@/data/endpoints/potentials';
import { type Action, createAction, type Thunk } from '../../../conventions/actions';
import { apiCall, dispatchError } from '../../../conventions/apiCall';
import { takeLatest } from '../../../conventions/takeLatest';
import { getCurrentConfig, type WithConfig } from '../../config';
import { UPDATE_LAST_POTENTIAL_ZIP_CODE } from '../../users/actionTypes';
import * as types from '../actionTypes';
import { hasOrWantsMembership } from '../selectors/membership';
import { generatePotential, type WithCustomer } from './generatePotential';
import { type TrackingCallback, track } from './track';

/** The state that contains the basket to book. The current one can be newer than what the customer has confirmed. */
type StateToBook = WithCustomer & WithConfig;

const buildRequest = (state: StateToBook) =>
  generatePotential({
    state,
    hasMembership: hasOrWantsMembership(state),
    config: getCurrentConfig(state),
  });

/** Checks whether the basket can be booked, and how it has to be paid. */
export const validatePotential = takeLatest(
  (state: StateToBook): Thunk<Promise<Action>> =>
    apiCall(types.POTENTIAL_VALIDATION, async () => potentials.validate(buildRequest(state))),
);

/** Creates the booking. Throws if the request fails, for example because the bank has to authenticate the payment. */
export const createPotential =
  (
    state: StateToBook,
    trackingCallback?: TrackingCallback<PotentialRecord>,
  ): Thunk<Promise<PotentialRecord>> =>
  async (dispatch) => {
    dispatch({ type: types.POTENTIAL_START_CREATION });
    try {
      const response = await potentials.create(buildRequest(state));
      const potential = bookingMapper(response);
      dispatch({ type: types.POTENTIAL_CREATED, potential });
      track(trackingCallback, response);
      dispatch(createAction(UPDATE_LAST_POTENTIAL_ZIP_CODE, { zipCode: potential.zip_code }));
      return potential;
    } catch (error) {
      dispatchError(dispatch, types.POTENTIAL_CREATION_ERROR, error);
      throw error;
    }
  };
