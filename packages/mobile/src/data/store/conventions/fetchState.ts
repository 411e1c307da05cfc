import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { Action } from './actions';
import type { ApiErrorPayload } from './apiCall';

/** The request state that lists and records share. */
export type FetchState = { isLoading: boolean; isLoaded: boolean; errors: ErrorTexts };

export const onFetchStart = <State extends FetchState>(state: State): State => ({
  ...state,
  isLoading: true,
  isLoaded: false,
  errors: [],
});

/** Keeps the data of earlier requests, so that a screen can show it beside the error. */
export const onFetchError = <State extends FetchState>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isLoading: false, errors: payload.errors });
