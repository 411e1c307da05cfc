import type { ErrorTexts } from '@/data/http/ApiError';
import { toError } from '@/data/http/errors';
import type { Action, ActionTypes, Dispatch } from './actions';

/** What a failed operation leaves in the store. */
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

/** A plain fetch into the store. It never fails: a failure, also of the success handler, becomes the ERROR action. */
export const apiCall =
  <Result>(
    types: ActionTypes,
    call: () => Promise<Result>,
    mapper: (answer: Result) => unknown = (answer) => answer,
  ) =>
  async (dispatch: Dispatch): Promise<Action> => {
    dispatch({ type: types.START });
    try {
      return dispatch({ type: types.SUCCESS, payload: mapper(await call()) });
    } catch (error) {
      return dispatchError(dispatch, types.ERROR, error);
    }
  };
