import { session } from '@/data/endpoints/session';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import { FETCH_ERROR, START_SIGNIN } from '@/data/store/slices/users/actionTypes';
import { onSigninSuccess } from './onSigninSuccess';

export const signin = (credentials: { email: string; password: string }) => async (dispatch: Dispatch) => {
  dispatch({ type: START_SIGNIN });
  try {
    await onSigninSuccess(dispatch, await session.create(credentials));
  } catch (error) {
    dispatchError(dispatch, FETCH_ERROR, error);
  }
};
