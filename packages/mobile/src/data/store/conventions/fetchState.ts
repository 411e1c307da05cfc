import type { ErrorTexts } from '@/data/http/ApiError';
import type { Action } from './actions';
import type { ApiErrorPayload } from './apiCall';

/** What lists and records have in common while they are fetched. */
export type FetchState = { isLoading: boolean; isLoaded: boolean; errors: ErrorTexts };

export const onFetchStart = <State extends FetchState>(state: State): State => ({
  ...state,
  isLoading: true,
  isLoaded: false,
  errors: [],
});

/** What was fetched before stays, so that a screen can show it beside the error. */
export const onFetchError = <State extends FetchState>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isLoading: false, errors: payload.errors });
