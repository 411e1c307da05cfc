import type { ErrorTexts } from '@/data/http/ApiError';
import type { Action } from './actions';
import { readRecord } from './answer';
import type { ApiErrorPayload } from './apiCall';

export type ObjectState<Value> = {
  isLoading: boolean;
  isLoaded: boolean;
  errors: ErrorTexts;
  current: Partial<Value>;
};

export const fetchInitialState = { isLoading: false, isLoaded: false, errors: [], current: {} };

export const onFetchStart = <State extends ObjectState<unknown>>(state: State): State => ({
  ...state,
  isLoading: true,
  isLoaded: false,
  errors: [],
});

export const onFetchSuccess = <Value extends object, State extends ObjectState<Value>>(
  state: State,
  { payload }: Required<Action<Value | { data: Value }>>,
): State => ({ ...state, isLoading: false, isLoaded: true, current: readRecord(payload) });

/** The last record stays, so that a screen can show it beside the error. */
export const onFetchError = <State extends ObjectState<unknown>>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isLoading: false, errors: payload.errors });
