import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { toError } from '@/core/http/errors';
import type { Action, ActionTypes, Dispatch } from './actions';

/** The payload of ERROR actions. */
export type ApiErrorPayload = {
  message: string;
  status?: number;
  errors: ErrorTexts;
  response?: unknown;
};

export const toErrorPayload = (failure: unknown): ApiErrorPayload => {
  const error: Error & Partial<ApiErrorPayload> = toError(failure);
  const { message, status, errors, response } = error;
  return { message, status, errors: errors ?? [message], response };
};

export const dispatchError = (dispatch: Dispatch, type: string, error: unknown): Action =>
  dispatch({ type, payload: toErrorPayload(error) });

/**
 * Sends a request and dispatches its state. Never throws: all errors, also those of reducers, become the ERROR action.
 */
export const apiCall =
  <Result>(
    types: ActionTypes,
    call: () => Promise<Result>,
    mapper: (response: Result) => unknown = (response) => response,
  ) =>
  async (dispatch: Dispatch): Promise<Action> => {
    dispatch({ type: types.START });
    try {
      return dispatch({ type: types.SUCCESS, payload: mapper(await call()) });
    } catch (error) {
      return dispatchError(dispatch, types.ERROR, error);
    }
  };
