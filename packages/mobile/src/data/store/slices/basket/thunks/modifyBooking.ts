import type { Booking, OrderRecord, PotentialRecord } from '@tolvik/common/bookings/types';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { sendChange } from '@/data/http/sendChange';
import type { Action, Dispatch, Thunk } from '../../../conventions/actions';
import { apiCall } from '../../../conventions/apiCall';
import { filterDispatch } from '../../../conventions/filterDispatch';
import { ORDER_CREATE_CHANGE_REQUEST, POTENTIAL_UPDATE } from '../actionTypes';
import { getPreviousBooking } from '../selectors/bookings';
import { generatePotential, type PricingInput, type WithCustomer } from './generatePotential';
import { type TrackingCallback, track } from './track';

type Modification<Kind extends OrderRecord | PotentialRecord> = PricingInput & {
  trackingCallback?: TrackingCallback<Kind>;
};

const getModifiedId = (state: WithCustomer) => getPreviousBooking(state).public_id ?? '';

/** The fields of a potential that a modification can change, in a form that can be compared. */
const serializeChoices = (booking: Partial<Omit<Booking, 'ends_at'>>) =>
  JSON.stringify([
    booking.prestations ?? [],
    booking.appointment,
    booking.other_disponibilities,
    booking.weekly_recurrence,
    booking.duration,
    booking.total_price,
  ]);

/** Ignores the response if the customer is no longer changing this booking. */
const createGuardedDispatch = (dispatch: Dispatch<WithCustomer>, getState: () => WithCustomer) => {
  const booking = getPreviousBooking(getState());
  return filterDispatch(dispatch, getState, () => getPreviousBooking(getState()) === booking);
};

/** Updates a booking that no pro has accepted yet. */
export const updatePotential =
  ({ trackingCallback, ...pricing }: Modification<PotentialRecord>): Thunk<Promise<Action>, WithCustomer> =>
  (dispatch, getState) => {
    const state = getState();
    const send = apiCall(POTENTIAL_UPDATE, async () => {
      const id = getModifiedId(state);
      const response = await sendChange(
        () => potentials.update(id, generatePotential({ state, ...pricing })),
        async () => {
          const potential = await potentials.get(id);
          return (
            serializeChoices(potential.data) !== serializeChoices(getPreviousBooking(state)) && potential
          );
        },
      );
      track(trackingCallback, response.data);
      return response;
    });
    return send(createGuardedDispatch(dispatch, getState));
  };

/** Asks the pro of an order to accept the changes. */
export const createOrderChangeRequest =
  ({ trackingCallback, ...pricing }: Modification<OrderRecord>): Thunk<Promise<Action>, WithCustomer> =>
  (dispatch, getState) => {
    const state = getState();
    const send = apiCall(ORDER_CREATE_CHANGE_REQUEST, async () => {
      const id = getModifiedId(state);
      const response = await sendChange(
        () => orders.createChangeRequest(id, generatePotential({ state, ...pricing })),
        async () => {
          const { data: order } = await orders.get(id);
          return Boolean(order.pending_change_request) && { data: { order } };
        },
      );
      track(trackingCallback, response.data.order);
      return response;
    });
    return send(createGuardedDispatch(dispatch, getState));
  };
