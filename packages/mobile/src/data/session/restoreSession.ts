import { errorNotifier } from '@tolvik/common/errorNotifier';
import { NOOP } from '@/core/config/noop';
import { isSessionOver } from '@/core/http/ApiError';
import { setAuthorizationToken } from '@/core/http/client';
import { readStoredToken, removeStoredToken } from '@/core/storage/token';
import { user as endpoint } from '@/data/endpoints/user';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import {
  SET_INITIAL_FAILURE,
  SET_INITIAL_START,
  SET_INITIAL_SUCCESS,
} from '@/data/store/slices/users/actionTypes';
import type { WithUsers } from '@/data/store/slices/users/selectors';
import { getOneSignalId, loginOneSignal } from '@/integrations/push/pushService';
import { setUserProperties } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';
import { registerPhone } from './phoneRegistration';
import { logOutOfServices } from './signOut';

/** Waits for the push service, because sending no subscription id would end the customer's push notifications. */
const registerSubscription = async () => {
  const subscriptionId = await getOneSignalId();
  registerPhone(subscriptionId).catch(NOOP);
};

/**
 * Restores the session of the last launch, if there is one. When a failed launch is retried, an earlier attempt may still
 * be running: the first success counts.
 */
export const setInitial = () => async (dispatch: Dispatch, getState: () => WithUsers) => {
  const isSignedIn = () => getState().users.isSignedIn;
  if (isSignedIn()) return;
  // Resets `isReady`, so that a retry of the launch waits for this request, not for the failed one.
  dispatch({ type: SET_INITIAL_START });
  try {
    const token = await readStoredToken();
    if (!token) return dispatch({ type: SET_INITIAL_FAILURE });
    setAuthorizationToken(token);
    const user = await endpoint.get();
    if (isSignedIn()) return;

    // Another attempt may have failed and removed the token.
    setAuthorizationToken(token);
    tryOrReport(() => errorNotifier.setUser(user));
    setUserProperties(user);
    tryOrReport(registerSubscription);
    loginOneSignal(user);
    dispatch({ type: SET_INITIAL_SUCCESS, payload: user });
  } catch (error) {
    if (isSignedIn()) return;
    setAuthorizationToken(null);
    if (isSessionOver(error)) {
      // Not awaited: the first screen must also open when a service does not respond.
      logOutOfServices();
      await tryOrReport(removeStoredToken);
    }
    dispatchError(dispatch, SET_INITIAL_FAILURE, error);
  }
};
