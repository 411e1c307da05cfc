import { session } from '@/data/endpoints/session';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import { FETCH_ERROR, START_SIGNIN } from '@/data/store/slices/users/actionTypes';
import { openSession } from './openSession';

export const signin = (credentials: { email: string; password: string }) => async (dispatch: Dispatch) => {
  dispatch({ type: START_SIGNIN });
  await openSession(dispatch, {
    send: () => session.create(credentials),
    onFailure: (error) => dispatchError(dispatch, FETCH_ERROR, error),
  });
};
