import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { potentials } from '@/data/endpoints/potentials';
import { type Action, createAction, type Thunk } from '../../../conventions/actions';
import { apiCall, dispatchError } from '../../../conventions/apiCall';
import { takeLatest } from '../../../conventions/takeLatest';
import { UPDATE_LAST_POTENTIAL_ZIP_CODE } from '../../users/actionTypes';
import * as types from '../actionTypes';
import { generatePotential, type PricingInput, type WithCustomer } from './generatePotential';
import { type TrackingCallback, track } from './track';

/**
 * Checks whether the basket can be booked, and how it has to be paid. If it was valid before, the last result still counts
 * when the server does not respond.
 */
export const validatePotential = takeLatest(
  (pricing: PricingInput): Thunk<Promise<Action>, WithCustomer> =>
    (dispatch, getState) =>
      dispatch(
        apiCall(types.POTENTIAL_VALIDATION, () => {
          const state = getState();
          const isRepeated = state.basket.potentialValidation.success;
          return potentials.validate(generatePotential({ state, ...pricing }), isRepeated);
        }),
      ),
);

type Creation = PricingInput & {
  trackingCallback?: TrackingCallback<PotentialRecord>;
  /** The state that the customer has confirmed, if the basket can have changed since. */
  confirmedState?: WithCustomer;
};

/** Can fail because the bank has to authenticate the payment. It is called again after that. */
export const createPotential =
  ({ trackingCallback, confirmedState, ...pricing }: Creation): Thunk<Promise<Action>, WithCustomer> =>
  async (dispatch, getState) => {
    dispatch({ type: types.POTENTIAL_START_CREATION });
    try {
      const state = confirmedState ?? getState();
      const potential = await potentials.create(generatePotential({ state, ...pricing }));
      dispatch({ type: types.POTENTIAL_CREATED, potential });
      track(trackingCallback, potential);
      return dispatch(createAction(UPDATE_LAST_POTENTIAL_ZIP_CODE, { zipCode: potential.zip_code }));
    } catch (error) {
      return dispatchError(dispatch, types.POTENTIAL_CREATION_ERROR, error);
    }
  };
