import { getCurrentCountry, setCurrentCountry } from '@tolvik/common/country';
import { NOOP } from '@/core/config/noop';
import { type OpenedSession, setAuthorizationToken, watchSession } from '@/core/http/client';
import { toError } from '@/core/http/errors';
import { createLatestRequest } from '@/core/http/latestRequest';
import { removeStoredToken, storeToken } from '@/core/storage/token';
import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { notifyError } from '@/data/store/conventions/notifyError';
import { fetch as fetchUniverses } from '@/data/store/slices/universes';
import { FETCH_SUCCESS } from '@/data/store/slices/users/actionTypes';
import { connected } from '@/integrations/messenger/messengerEvents';
import { intercomLogin } from '@/integrations/messenger/messengerService';
import { getOneSignalId, isSubscribedToNotifications, loginOneSignal } from '@/integrations/push/pushService';
import { setUserProperties } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';
import { storeCountry } from './country';
import { registerPhone } from './phoneRegistration';
import { readUser, type User } from './user';

/** Only the latest attempt counts. It signs the customer in even after they have left the form. */
const attempts = createLatestRequest();

/** Called at sign-out: the response to a pending sign-in must not open a new session. */
export const cancelAttempts = attempts.forget;

const logInToServices = async (user: User) => {
  const isSameSession = watchSession();
  await intercomLogin({ email: user.email });
  const subscription = await tryOrReport(async () => ({
    id: await getOneSignalId(),
    isOptedIn: await isSubscribedToNotifications(),
  }));
  if (!isSameSession()) return;
  if (!subscription) return connected(user, 'error', false);
  registerPhone(subscription.id).catch(NOOP);
  await loginOneSignal(user);
  connected(user, subscription.id, subscription.isOptedIn);
};

/**
 * Stores the token and the country together, because the next launch uses both. If the phone can't store the token, the
 * session lasts until the app closes.
 */
const saveSession = (token: string | null, { country_code }: User) => {
  setAuthorizationToken(token);
  return Promise.all([
    tryOrReport(() => storeCountry(country_code)),
    tryOrReport(() => (token ? storeToken(token) : removeStoredToken())),
  ]);
};

const onSigninSuccess = async (dispatch: Dispatch, session: OpenedSession, extraAction?: Action) => {
  try {
    const user = readUser(session.user);
    await saveSession(session.token, user);
    const previousCountry = getCurrentCountry();
    setCurrentCountry(user.country_code);
    setUserProperties(user);
    if (extraAction) dispatch(extraAction);
    dispatch({ type: FETCH_SUCCESS, payload: user });
    if (getCurrentCountry() !== previousCountry) dispatch(fetchUniverses());
    // Not awaited: the customer can go on while a service does not respond.
    logInToServices(user);
  } catch (error) {
    notifyError(toError(error));
    throw error;
  }
};

type SignIn = {
  send: () => Promise<OpenedSession>;
  /** Dispatched together with the signed-in customer. */
  extraAction?: Action;
  onFailure: (error: unknown) => void;
};

/** Shared by all kinds of sign-in. */
export const openSession = async (dispatch: Dispatch, { send, extraAction, onFailure }: SignIn) => {
  const isLatest = attempts.begin();
  try {
    const session = await send();
    if (isLatest()) await onSigninSuccess(dispatch, session, extraAction);
  } catch (error) {
    if (isLatest()) onFailure(error);
  }
};
