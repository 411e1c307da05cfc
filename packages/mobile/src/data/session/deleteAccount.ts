import { isSessionOver } from '@/core/http/ApiError';
import { getAuthorizationToken, watchSession } from '@/core/http/client';
import { sendChange } from '@/core/http/sendChange';
import { user } from '@/data/endpoints/user';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import { DELETE } from '@/data/store/slices/users/actionTypes';
import { endSession } from './endSession';

/**
 * The token of a failed deletion request whose outcome could not be checked. If its session has ended since, the account
 * is deleted.
 */
let unconfirmedToken: string | undefined;

/** A 401 response to the first attempt only means that the session has expired. */
const isDeleted = async (failure: unknown) => {
  const token = getAuthorizationToken() ?? '';
  if (isSessionOver(failure)) return token === unconfirmedToken;
  unconfirmedToken = token;
  try {
    await user.get();
    unconfirmedToken = undefined;
    return false;
  } catch (error) {
    return isSessionOver(error);
  }
};

export const deleteAccount = () => async (dispatch: Dispatch) => {
  const isSameSession = watchSession();
  dispatch({ type: DELETE.START });
  try {
    const response = await sendChange(user.delete, isDeleted);
    if (isSameSession()) await endSession(dispatch, { type: DELETE.SUCCESS, payload: response });
  } catch (error) {
    return dispatchError(dispatch, DELETE.ERROR, error);
  }
};
