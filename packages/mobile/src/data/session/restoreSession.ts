import { errorNotifier } from '@tolvik/common/errorNotifier';
import { NOOP } from '@/core/config/noop';
import { isSessionOver } from '@/core/http/ApiError';
import { setAuthorizationToken } from '@/core/http/client';
import { createDeadline } from '@/core/http/deadline';
import { createLatestRequest } from '@/core/http/latestRequest';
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
import { logOutOfServices } from './endSession';
import { registerPhone } from './phoneRegistration';

/** After this time, the first screen opens without the push subscription. */
const PUSH_TIMEOUT_MS = 2000;

/** Waits for the push service, because sending no subscription id would end the customer's push notifications. */
const registerSubscription = async () => {
  const subscriptionId = await getOneSignalId();
  registerPhone(subscriptionId).catch(NOOP);
  return subscriptionId;
};

/**
 * A failed launch can be retried while earlier attempts to restore the session are still running. The first success or the
 * failure of the latest attempt decides, and all other responses are ignored.
 */
const attempts = createLatestRequest();

/** Restores the session of the last launch, if there is one. */
export const setInitial = () => async (dispatch: Dispatch, getState: () => WithUsers) => {
  const isLatest = attempts.begin();
  // Resets `isReady`, so that a retry of the launch waits for this request, not for the failed one.
  dispatch({ type: SET_INITIAL_START });
  try {
    const token = await readStoredToken();
    if (!token) return dispatch({ type: SET_INITIAL_FAILURE });
    setAuthorizationToken(token);
    const user = await endpoint.get();
    const withTimeout = createDeadline(PUSH_TIMEOUT_MS);
    const subscriptionId = await tryOrReport(() => withTimeout(registerSubscription()));
    if (!attempts.isAwaited()) return undefined;
    attempts.forget();

    tryOrReport(() => errorNotifier.setUser(user));
    setUserProperties(user);
    loginOneSignal(user);
    return dispatch({
      type: SET_INITIAL_SUCCESS,
      payload: { ...user, one_signal_user_id: subscriptionId ?? null },
    });
  } catch (error) {
    if (!isLatest()) return undefined;
    attempts.forget();
    const isRejected = isSessionOver(error);
    const { isSignedIn, current } = getState().users;
    // An earlier attempt has restored the session, and the launch was retried for another reason.
    if (isSignedIn && !isRejected) return dispatch({ type: SET_INITIAL_SUCCESS, payload: current });

    setAuthorizationToken(null);
    if (isRejected) {
      // Not awaited: the first screen must also open when a service does not respond.
      logOutOfServices();
      await tryOrReport(removeStoredToken);
    }
    return dispatchError(dispatch, SET_INITIAL_FAILURE, error);
  }
};
