import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { potentials } from '@/data/endpoints/potentials';
import { type Action, createAction, type Operation } from '../../../conventions/actions';
import { apiCall, dispatchError } from '../../../conventions/apiCall';
import { takeLatest } from '../../../conventions/takeLatest';
import { UPDATE_LAST_POTENTIAL_ZIP_CODE } from '../../users/actionTypes';
import * as types from '../actionTypes';
import { generatePotential, type PricingInput, type WithCustomer } from './generatePotential';
import { type TrackingCallback, track } from './track';

/** Asks whether the request can be made, and how it is paid. */
export const validatePotential = takeLatest(
  (pricing: PricingInput): Operation<Promise<Action>, WithCustomer> =>
    (dispatch, getState) =>
      dispatch(
        apiCall(types.POTENTIAL_VALIDATION, () =>
          potentials.validate(generatePotential({ state: getState(), ...pricing })),
        ),
      ),
);

type Creation = PricingInput & {
  trackingCallback?: TrackingCallback<PotentialRecord>;
  /** What the customer agreed to, where the basket may have changed since. */
  agreed?: WithCustomer;
};

/** May end in a refusal that asks the customer to confirm the payment: then it is run once more. */
export const createPotential =
  ({ trackingCallback, agreed, ...pricing }: Creation): Operation<Promise<Action>, WithCustomer> =>
  async (dispatch, getState) => {
    dispatch({ type: types.POTENTIAL_START_CREATION });
    try {
      const state = agreed ?? getState();
      const potential = await potentials.create(generatePotential({ state, ...pricing }));
      dispatch({ type: types.POTENTIAL_CREATED, potential });
      track(trackingCallback, potential);
      return dispatch(createAction(UPDATE_LAST_POTENTIAL_ZIP_CODE, { zipCode: potential.zip_code }));
    } catch (error) {
      return dispatchError(dispatch, types.POTENTIAL_CREATION_ERROR, error);
    }
  };
