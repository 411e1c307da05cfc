import { isSessionOver } from '@/core/http/ApiError';
import { watchSession } from '@/core/http/client';
import { sendChange } from '@/core/http/sendChange';
import { user } from '@/data/endpoints/user';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import { DELETE } from '@/data/store/slices/users/actionTypes';
import { endSession } from './signOut';

/** The session ends with the account. If it had ended before the deletion, the account still exists. */
const isDeleted = async (failure: unknown) =>
  !isSessionOver(failure) && user.get().then(() => false, isSessionOver);

export const deleteAccount = () => async (dispatch: Dispatch) => {
  const isSameSession = watchSession();
  dispatch({ type: DELETE.START });
  try {
    await sendChange(user.delete, isDeleted);
    dispatch({ type: DELETE.SUCCESS });
    if (isSameSession()) await endSession(dispatch);
  } catch (error) {
    return dispatchError(dispatch, DELETE.ERROR, error);
  }
};
