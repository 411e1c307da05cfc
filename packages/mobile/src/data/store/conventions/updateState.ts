import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { Action } from './actions';
import type { ApiErrorPayload } from './apiCall';

type UpdateState = {
  isUpdating: boolean;
  isUpdated: boolean;
  errors: ErrorTexts;
};

export const onUpdateStart = <State extends UpdateState>(state: State): State => ({
  ...state,
  isUpdating: true,
  isUpdated: false,
  errors: [],
});

export const onUpdateError = <State extends UpdateState>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isUpdating: false, isUpdated: false, errors: payload.errors });
