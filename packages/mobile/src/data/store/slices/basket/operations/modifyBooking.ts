import type { Booking, OrderRecord, PotentialRecord } from '@tolvik/common/bookings/types';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { sendChange } from '@/data/http/sendChange';
import type { Action, Dispatch, Operation } from '../../../conventions/actions';
import { apiCall } from '../../../conventions/apiCall';
import { ORDER_CREATE_CHANGE_REQUEST, POTENTIAL_UPDATE } from '../actionTypes';
import { getPreviousBooking } from '../selectors/bookings';
import { generatePotential, type PricingInput, type WithCustomer } from './generatePotential';
import { type TrackingCallback, track } from './track';

type Modification<Kind extends OrderRecord | PotentialRecord> = PricingInput & {
  trackingCallback?: TrackingCallback<Kind>;
};

const getModifiedId = (state: WithCustomer) => getPreviousBooking(state).public_id ?? '';

/** What a customer changes of a request that waits for a pro. */
const readWishes = (booking: Partial<Omit<Booking, 'ends_at'>>) =>
  JSON.stringify([
    booking.prestations,
    booking.appointment,
    booking.other_disponibilities,
    booking.weekly_recurrence,
    booking.duration,
    booking.total_price,
  ]);

/** A customer who has begun something else meanwhile is not taken back to this booking. */
const dispatchWhileModified = (dispatch: Dispatch, getState: () => WithCustomer) => {
  const booking = getPreviousBooking(getState());
  const speak = (step: Action) => (getPreviousBooking(getState()) === booking ? dispatch(step) : step);
  return speak as Dispatch;
};

/** Sends the changed basket for a booking that still waits for a pro. */
export const updatePotential =
  ({
    trackingCallback,
    ...pricing
  }: Modification<PotentialRecord>): Operation<Promise<Action>, WithCustomer> =>
  (dispatch, getState) => {
    const state = getState();
    const send = apiCall(POTENTIAL_UPDATE, async () => {
      const id = getModifiedId(state);
      const answer = await sendChange(
        () => potentials.update(id, generatePotential({ state, ...pricing })),
        async () => {
          const potential = await potentials.get(id);
          return readWishes(potential.data) !== readWishes(getPreviousBooking(state)) && potential;
        },
      );
      track(trackingCallback, answer.data);
      return answer;
    });
    return send(dispatchWhileModified(dispatch, getState));
  };

/** Asks the pro of an order to agree to the changed basket. */
export const createOrderChangeRequest =
  ({ trackingCallback, ...pricing }: Modification<OrderRecord>): Operation<Promise<Action>, WithCustomer> =>
  (dispatch, getState) => {
    const state = getState();
    const send = apiCall(ORDER_CREATE_CHANGE_REQUEST, async () => {
      const id = getModifiedId(state);
      const answer = await sendChange(
        () => orders.createChangeRequest(id, generatePotential({ state, ...pricing })),
        async () => {
          const { data: order } = await orders.get(id);
          return Boolean(order.pending_change_request) && { data: { order } };
        },
      );
      track(trackingCallback, answer.data.order);
      return answer;
    });
    return send(dispatchWhileModified(dispatch, getState));
  };
