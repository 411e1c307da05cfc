/*
 * Creates the two thunks that send a changed basket, one for potentials and one for orders. They
 * share the same path: take the state, let `sendModification` compare and send, track the result,
 * and dispatch the outcome if the customer is still changing that booking. They differ in their
 * action types and endpoints.
 */
import type { Booking, Serialized } from '@tolvik/common/bookings/types';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import type { Action, ActionTypes, Dispatch, Thunk } from '../../../conventions/actions';
import { apiCall } from '../../../conventions/apiCall';
import { filterDispatch } from '../../../conventions/filterDispatch';
import { ORDER_CREATE_CHANGE_REQUEST, POTENTIAL_UPDATE } from '../actionTypes';
import { getPreviousBooking } from '../selectors/bookings';
import { generatePotential, type PricingInput, type WithCustomer } from './generatePotential';
import { type ModificationRequests, sendModification } from './sendModification';
import { track } from './track';

type Modification<Received> = PricingInput & { trackingCallback?: (booking: Received) => unknown };

/** Ignores the response if the customer is no longer changing this booking. */
const createGuardedDispatch = (dispatch: Dispatch<WithCustomer>, getState: () => WithCustomer) => {
  // Read before the request starts and compared by identity later, so a different booking object
  // in the basket is enough to drop the response.
  const booking = getPreviousBooking(getState());
  return filterDispatch(dispatch, getState, () => getPreviousBooking(getState()) === booking);
};

const createModification =
  <Received extends Serialized<Booking>>(types: ActionTypes, requests: ModificationRequests<Received>) =>
  ({ trackingCallback, ...pricing }: Modification<Received>): Thunk<Promise<Action>, WithCustomer> =>
  (dispatch, getState) => {
    // Taken once, so the comparison and the request body describe the same basket even if the
    // customer edits it during the requests.
    const state = getState();
    const send = apiCall(types, async () => {
      const result = await sendModification(state, generatePotential({ state, ...pricing }), requests);
      // An outdated result means that the change was not made, so there is nothing to track. A
      // change that an earlier attempt has made does count.
      if (!result.isOutdated) track(trackingCallback, result.booking);
      return result;
    });
    return send(createGuardedDispatch(dispatch, getState));
  };

/** Updates a booking that no pro has accepted yet. */
export const updatePotential = createModification(POTENTIAL_UPDATE, {
  fetch: potentials.get,
  send: async (id, potential) => (await potentials.update(id, potential)).data,
});

/** Asks the pro of an order to accept the changes. */
export const createOrderChangeRequest = createModification(ORDER_CREATE_CHANGE_REQUEST, {
  fetch: orders.get,
  // This response wraps the order, so it is unwrapped here to return a booking like
  // `updatePotential` does.
  send: async (id, potential) => (await orders.createChangeRequest(id, potential)).data.order,
});
