import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { ValidationResponse } from '@tolvik/common/basket/potentialRequest';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { isRejectionStatus } from '@/core/http/ApiError';
import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import * as types from '../actionTypes';

type Failed = Required<Action<ApiErrorPayload>>;

/** The data for a payment that the customer's bank still has to authenticate. */
type RefusedPayment = { requires_action?: boolean; payment_intent_client_secret?: string };

/** There was no response, or one that does not say what the server has decided. */
const isResponseLost = ({ status = 0, response }: ApiErrorPayload) =>
  response === undefined || !isRejectionStatus(status);

/** The creation of a booking: the server validates the basket, the customer pays, the server creates the booking. */
export const creation: Handlers<BasketState> = {
  /** Keeps the last result until the new one arrives. */
  [types.POTENTIAL_VALIDATION.START]: (state) => ({
    ...state,
    potentialValidation: { ...state.potentialValidation, errors: undefined, onGoing: true },
  }),
  [types.POTENTIAL_VALIDATION.SUCCESS]: (state, { payload }: { payload: ValidationResponse }) => {
    // The basket has changed since the request, so the response must not approve it.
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
        fetchedAt: localDateTime(),
      },
    };
  },
  [types.POTENTIAL_VALIDATION.ERROR]: (state, { payload }: Failed) => {
    const { onGoing, success } = state.potentialValidation;
    if (!onGoing) return state;
    // The basket was valid before, so the customer can go on: the server checks it again when it creates the booking.
    const isLost = isResponseLost(payload);
    const result =
      success && isLost ? {} : { success: false, errors: payload.errors, isResponseLost: isLost };
    return { ...state, potentialValidation: { ...state.potentialValidation, ...result, onGoing: false } };
  },
  /** Keeps a payment that was already made: the next attempt sends it again. */
  [types.POTENTIAL_VALIDATION_RESET]: (state) => ({
    ...state,
    paymentInfos: state.paymentInfos.stripePaymentIntentId ? state.paymentInfos : INITIAL_BASKET.paymentInfos,
    potentialCreation: {
      ...INITIAL_BASKET.potentialCreation,
      isResponseLost: state.potentialCreation.isResponseLost,
    },
    potentialValidation: INITIAL_BASKET.potentialValidation,
  }),

  /** Deletes the result of the last attempt before a new one. */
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
  /** After a lost response, the booking may exist. The customer may have paid for it, and must not pay again. */
  [types.POTENTIAL_CREATION_ERROR]: (state, { payload }: Failed) => {
    const { errors } = payload;
    const refusal = payload.response as RefusedPayment | undefined;
    return {
      ...state,
      // If the server has rejected the booking, its payment can't be used again.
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
