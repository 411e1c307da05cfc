import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { UsersState } from '../state';

/** One request at a time is followed for the screens: a sign-in, a new password or the membership. */
export const onLoadStart = (state: UsersState): UsersState => ({ ...state, isLoading: true, errors: [] });

export const onLoadError = (
  state: UsersState,
  { payload }: Required<Action<ApiErrorPayload>>,
): UsersState => ({ ...state, isLoading: false, errors: payload.errors });
