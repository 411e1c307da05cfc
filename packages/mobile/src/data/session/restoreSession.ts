import { user as endpoint } from '@/data/endpoints/account';
import { isUnauthorized, setAuthorizationToken } from '@/data/http/client';
import { readStoredToken, removeStoredToken } from '@/data/storage/token';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError, toErrorPayload } from '@/data/store/conventions/apiCall';
import { SET_INITIAL_FAILURE, SET_INITIAL_SUCCESS } from '@/data/store/slices/users';

/** Opens the session of the last launch again, if there was one. */
export const setInitial = () => async (dispatch: Dispatch) => {
  try {
    const token = await readStoredToken();
    if (!token) return dispatch({ type: SET_INITIAL_FAILURE });
    setAuthorizationToken(token);
    const user = await endpoint.get();
    return dispatch({ type: SET_INITIAL_SUCCESS, payload: user });
  } catch (error) {
    if (isUnauthorized(toErrorPayload(error).status)) await removeStoredToken();
    setAuthorizationToken(null);
    return dispatchError(dispatch, SET_INITIAL_FAILURE, error);
  }
};
