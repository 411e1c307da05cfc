import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { unwrapData } from '@/data/endpoints/responses';
import type { Action } from './actions';
import type { ApiErrorPayload } from './apiCall';

type UpdateState<Value> = {
  isUpdating: boolean;
  isUpdated: boolean;
  errors: ErrorTexts;
  current: Partial<Value>;
};

export const updateInitialState = { isUpdating: false, isUpdated: false, errors: [], current: {} };

export const onUpdateStart = <State extends UpdateState<unknown>>(state: State): State => ({
  ...state,
  isUpdating: true,
  isUpdated: false,
  errors: [],
});

export const onUpdateSuccessWithMapper =
  <Result, Value extends object>(mapper: (response: Result) => Value) =>
  <State extends UpdateState<Value>>(
    state: State,
    { payload }: Required<Action<Result | { data: Result }>>,
  ): State => ({
    ...state,
    isUpdating: false,
    isUpdated: true,
    current: mapper(unwrapData(payload)),
  });

export const onUpdateError = <State extends UpdateState<unknown>>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isUpdating: false, isUpdated: false, errors: payload.errors });
