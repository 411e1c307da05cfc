import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { Action } from './actions';
import type { ApiErrorPayload } from './apiCall';

export type QueryState<Data> = { isLoading: boolean; isSuccess: boolean; errors: ErrorTexts; data?: Data };

export const queryInitialState = { isLoading: false, isSuccess: false, errors: [], data: undefined };

export const onQueryStart = <State extends QueryState<unknown>>(state: State): State => ({
  ...state,
  isLoading: true,
  isSuccess: false,
  errors: [],
});

export const onQuerySuccess = <Data, State extends QueryState<Data>>(
  state: State,
  { payload }: Required<Action<{ data?: Data }>>,
): State => ({ ...state, isLoading: false, isSuccess: true, data: payload?.data });

export const onQueryError = <State extends QueryState<unknown>>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isLoading: false, isSuccess: false, errors: payload.errors });
