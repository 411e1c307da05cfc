import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { ValidationResponse } from '@tolvik/common/basket/potentialRequest';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { isRejectionStatus } from '@/core/http/ApiError';
import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import * as types from '../actionTypes';

type Failed = Required<Action<ApiErrorPayload>>;

type RefusedPayment = { requires_action?: boolean };

/** There was no response, or one that does not say what the server has decided. */
const isResponseLost = ({ status = 0, response }: ApiErrorPayload) =>
  response === undefined || !isRejectionStatus(status);

/** The creation of a booking: the server validates the basket, the customer pays, the server creates the booking. */
export const creation: Handlers<BasketState> = {
  /** Keeps the last result until the new one arrives: the payment methods on screen depend on it. */
  [types.POTENTIAL_VALIDATION.START]: (state) => ({
    ...state,
    potentialValidation: { ...state.potentialValidation, errors: undefined, onGoing: true },
  }),
  [types.POTENTIAL_VALIDATION.SUCCESS]: (state, { payload }: { payload: ValidationResponse }) => ({
    ...state,
    potentialCreation: { ...state.potentialCreation, shouldValidateAgain: false },
    potentialValidation: {
      onGoing: false,
      errors: undefined,
      success: true,
      skipPreauthorization: payload.skip_preauthorization,
      warnings: payload.warnings ?? [],
    },
  }),
  [types.POTENTIAL_VALIDATION.ERROR]: (state, { payload }: Failed) => ({
    ...state,
    potentialCreation: {
      ...state.potentialCreation,
      shouldValidateAgain: state.potentialCreation.shouldValidateAgain || isResponseLost(payload),
    },
    potentialValidation: {
      ...state.potentialValidation,
      onGoing: false,
      success: false,
      errors: payload.errors,
    },
  }),
  [types.POTENTIAL_VALIDATION_RESET]: (state) => ({
    ...state,
    potentialValidation: INITIAL_BASKET.potentialValidation,
  }),

  [types.POTENTIAL_START_CREATION]: (state) => ({
    ...state,
    potentialCreation: INITIAL_BASKET.potentialCreation,
  }),
  [types.POTENTIAL_CREATED]: (state, { potential }: { potential: PotentialRecord }) => ({
    ...state,
    potentialCreation: { ...state.potentialCreation, result: potential },
  }),
  /** After a lost response, the booking may exist. The customer may have paid for it, and must not pay again. */
  [types.POTENTIAL_CREATION_ERROR]: (state, { payload }: Failed) => ({
    ...state,
    // If the server has rejected the booking, its payment can't be used again.
    paymentInfos: isResponseLost(payload) ? state.paymentInfos : INITIAL_BASKET.paymentInfos,
    potentialCreation: {
      result: null,
      requiresAction: (payload.response as RefusedPayment | undefined)?.requires_action === true,
      shouldValidateAgain: isResponseLost(payload),
    },
  }),
};
