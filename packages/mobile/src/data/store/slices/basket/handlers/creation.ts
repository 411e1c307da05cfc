import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { ValidationResponse } from '@tolvik/common/basket/potentialRequest';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import * as types from '../actionTypes';

type Failed = Required<Action<ApiErrorPayload>>;

/** How the customer can still confirm a payment that their bank held back. */
type RefusedPayment = { requires_action?: boolean; payment_intent_client_secret?: string };

const SERVER_FAULT = 500;

/** The session has expired, the request took too long, or there were too many. */
const UNDECIDED = [401, 408, 429];

/** Such an answer says as little about the booking as none: the customer may have paid, and must not pay again. */
const isResponseLost = ({ status = 0, response }: ApiErrorPayload) =>
  response === undefined || status >= SERVER_FAULT || UNDECIDED.includes(status);

/** A new request: the server checks it, the customer pays, the server records it. */
export const creation: Handlers<BasketState> = {
  [types.POTENTIAL_VALIDATION.START]: (state) => ({
    ...state,
    potentialValidation: { ...INITIAL_BASKET.potentialValidation, onGoing: true },
  }),
  [types.POTENTIAL_VALIDATION.SUCCESS]: (state, { payload }: { payload: ValidationResponse }) => {
    // The answer is about an earlier basket: it must not approve this one.
    if (!state.potentialValidation.onGoing) return state;
    const { skip_preauthorization, stripe_client_secret, warnings } = payload;
    return {
      ...state,
      potentialCreation: { ...state.potentialCreation, isResponseLost: false },
      potentialValidation: {
        onGoing: false,
        errors: undefined,
        success: true,
        skipPreauthorization: skip_preauthorization,
        stripeClientSecret: stripe_client_secret,
        warnings: warnings ?? [],
      },
    };
  },
  [types.POTENTIAL_VALIDATION.ERROR]: (state, { payload }: Failed) =>
    state.potentialValidation.onGoing
      ? { ...state, potentialValidation: { ...INITIAL_BASKET.potentialValidation, errors: payload.errors } }
      : state,
  /** What is paid already stays: it is sent again with the next try. */
  [types.POTENTIAL_VALIDATION_RESET]: (state) => ({
    ...state,
    paymentInfos: state.paymentInfos.stripePaymentIntentId ? state.paymentInfos : INITIAL_BASKET.paymentInfos,
    potentialCreation: {
      ...INITIAL_BASKET.potentialCreation,
      isResponseLost: state.potentialCreation.isResponseLost,
    },
    potentialValidation: INITIAL_BASKET.potentialValidation,
  }),

  /** Before a new try: what the last one ended with is over. */
  [types.POTENTIAL_CREATION_RESET]: (state) => ({
    ...state,
    potentialCreation: INITIAL_BASKET.potentialCreation,
  }),
  [types.POTENTIAL_START_CREATION]: (state) => ({
    ...state,
    potentialCreation: { ...state.potentialCreation, onGoing: true, errors: {}, result: null },
  }),
  [types.POTENTIAL_CREATED]: (state, { potential }: { potential: Serialized<PotentialRecord> }) => ({
    ...state,
    potentialCreation: {
      ...state.potentialCreation,
      onGoing: false,
      errors: {},
      result: bookingMapper(potential),
    },
  }),
  [types.POTENTIAL_CREATION_ERROR]: (state, { payload }: Failed) => {
    const { errors } = payload;
    const refusal = payload.response as RefusedPayment | undefined;
    return {
      ...state,
      // A refused request takes its payment with it.
      paymentInfos: isResponseLost(payload) ? state.paymentInfos : INITIAL_BASKET.paymentInfos,
      potentialCreation: {
        onGoing: false,
        errors: Array.isArray(errors) ? { potential: errors } : errors,
        result: null,
        requiresAction: refusal?.requires_action,
        paymentIntentClientSecret: refusal?.payment_intent_client_secret,
        isResponseLost: isResponseLost(payload),
      },
    };
  },
};
