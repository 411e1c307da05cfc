import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { UsersState } from '../state';

/** Sign-ins, password resets and membership requests share `isLoading` and `errors`. */
export const onLoadStart = (state: UsersState): UsersState => ({ ...state, isLoading: true, errors: [] });

export const onLoadError = (
  state: UsersState,
  { payload }: Required<Action<ApiErrorPayload>>,
): UsersState => ({ ...state, isLoading: false, errors: payload.errors });
