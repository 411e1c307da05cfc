import { user } from '@/data/endpoints/user';
import { ApiError } from '@/data/http/ApiError';
import { getAuthorizationToken, isUnauthorized } from '@/data/http/client';
import type { Dispatch } from '@/data/store/conventions/actions';
import { endSession } from './endSession';

export const isSessionOver = (failure: unknown) =>
  failure instanceof ApiError && isUnauthorized(failure.status);

/**
 * Call it after a 401 response. Signs the customer out if the server rejects their session for the account too, and
 * returns whether it did.
 */
export const endExpiredSession = () => async (dispatch: Dispatch) => {
  const token = getAuthorizationToken();
  const isOver = await user.get().then(() => false, isSessionOver);
  // The customer may have signed out or in again since.
  if (!token || !isOver || token !== getAuthorizationToken()) return false;
  await endSession(dispatch);
  return true;
};
