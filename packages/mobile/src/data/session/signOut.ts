import { getAuthorizationToken } from '@/core/http/client';
import type { Dispatch } from '@/data/store/conventions/actions';
import type { UsersState } from '@/data/store/slices/users/state';
import { endSession } from './endSession';
import { endSessionOnServer } from './phoneRegistration';

/** The next customer can use the app at once, before the server has responded. */
export const signout = () => async (dispatch: Dispatch, getState: () => { users: UsersState }) => {
  const token = getAuthorizationToken();
  const { one_signal_user_id } = getState().users.current;
  await Promise.all([token && endSessionOnServer(token, one_signal_user_id), endSession(dispatch)]);
};
