import type { BasketState } from '@tolvik/common/bookings/basketState';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { INITIAL_BASKET } from '@tolvik/common/bookings/initialBasket';
import type { ValidationAnswer } from '@tolvik/common/bookings/potentialRequest';
import type { PotentialRecord, Received } from '@tolvik/common/bookings/types';
import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import * as types from '../actionTypes';

type Failed = Required<Action<ApiErrorPayload>>;

/** How the customer can still confirm a payment that their bank held back. */
type RefusedPayment = { requires_action?: boolean; payment_intent_client_secret?: string };

/** A new request: the server checks it, the customer pays, the server records it. */
export const creation: Handlers<BasketState> = {
  [types.POTENTIAL_VALIDATION.START]: (state) => ({
    ...state,
    potentialValidation: { ...INITIAL_BASKET.potentialValidation, onGoing: true },
  }),
  [types.POTENTIAL_VALIDATION.SUCCESS]: (state, { payload }: { payload: ValidationAnswer }) => ({
    ...state,
    potentialValidation: {
      onGoing: false,
      errors: undefined,
      success: true,
      skipPreauthorization: payload.skip_preauthorization,
      stripeClientSecret: payload.stripe_client_secret,
      warnings: payload.warnings ?? [],
    },
  }),
  [types.POTENTIAL_VALIDATION.ERROR]: (state, { payload }: Failed) => ({
    ...state,
    potentialValidation: { ...INITIAL_BASKET.potentialValidation, errors: payload.errors },
  }),
  [types.POTENTIAL_VALIDATION_RESET]: (state) => ({
    ...state,
    paymentInfos: INITIAL_BASKET.paymentInfos,
    potentialCreation: INITIAL_BASKET.potentialCreation,
    potentialValidation: INITIAL_BASKET.potentialValidation,
  }),

  [types.POTENTIAL_START_CREATION]: (state) => ({
    ...state,
    potentialCreation: { ...state.potentialCreation, onGoing: true, errors: {}, result: null },
  }),
  [types.POTENTIAL_CREATED]: (state, { potential }: { potential: Received<PotentialRecord> }) => ({
    ...state,
    potentialCreation: {
      ...state.potentialCreation,
      onGoing: false,
      errors: {},
      result: bookingMapper(potential),
    },
  }),
  [types.POTENTIAL_CREATION_ERROR]: (state, { payload: { errors, response } }: Failed) => {
    const refusal = response as RefusedPayment | undefined;
    return {
      ...state,
      potentialCreation: {
        onGoing: false,
        errors: Array.isArray(errors) ? { potential: errors } : errors,
        result: null,
        requiresAction: refusal?.requires_action,
        paymentIntentClientSecret: refusal?.payment_intent_client_secret,
      },
    };
  },
};
