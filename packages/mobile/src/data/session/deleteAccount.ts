import { user } from '@/data/endpoints/user';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import { DELETE } from '@/data/store/slices/users/actionTypes';
import { endSession } from './endSession';

export const deleteAccount = () => async (dispatch: Dispatch) => {
  dispatch({ type: DELETE.START });
  try {
    const answer = await user.delete();
    await endSession(dispatch, { type: DELETE.SUCCESS, payload: answer });
  } catch (error) {
    dispatchError(dispatch, DELETE.ERROR, error);
  }
};
