import type { BasketState, ModificationRequest } from '@tolvik/common/basket/basketState';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking, OrderRecord, PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import * as types from '../actionTypes';

type Failed = Required<Action<ApiErrorPayload>>;
type Sent<Kind extends Booking> = { payload: { booking: Serialized<Kind>; isOutdated: boolean } };

const started = { onGoing: true, errors: undefined, result: null };
const failed = ({ payload }: Failed) => ({ onGoing: false, errors: payload.errors, result: null });
const done = <Result extends Booking>(result: Result, isOutdated: boolean): ModificationRequest<Result> => ({
  onGoing: false,
  errors: undefined,
  result,
  isOutdated,
});

/** A potential is updated at once. An order only changes if its pro agrees, so a change request is created. */
export const modificationRequests: Handlers<BasketState> = {
  [types.POTENTIAL_UPDATE.START]: (state) => ({ ...state, potentialUpdate: started }),
  [types.POTENTIAL_UPDATE.SUCCESS]: (state, { payload }: Sent<PotentialRecord>) => ({
    ...state,
    potentialUpdate: done(bookingMapper(payload.booking), payload.isOutdated),
  }),
  [types.POTENTIAL_UPDATE.ERROR]: (state, action: Failed) => ({ ...state, potentialUpdate: failed(action) }),

  [types.ORDER_CREATE_CHANGE_REQUEST.START]: (state) => ({ ...state, orderChangeRequest: started }),
  [types.ORDER_CREATE_CHANGE_REQUEST.SUCCESS]: (state, { payload }: Sent<OrderRecord>) => ({
    ...state,
    orderChangeRequest: done(bookingMapper(payload.booking), payload.isOutdated),
  }),
  [types.ORDER_CREATE_CHANGE_REQUEST.ERROR]: (state, action: Failed) => ({
    ...state,
    orderChangeRequest: failed(action),
  }),

  [types.CLEAR_MODIFICATION_ERRORS]: (state) => ({
    ...state,
    potentialUpdate: { ...state.potentialUpdate, errors: undefined },
    orderChangeRequest: { ...state.orderChangeRequest, errors: undefined },
  }),
};
