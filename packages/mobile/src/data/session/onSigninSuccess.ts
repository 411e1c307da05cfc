import { getCurrentCountry, setCurrentCountry } from '@tolvik/common/country';
import { type OpenedSession, setAuthorizationToken, watchSession } from '@/core/http/client';
import { createDeadline } from '@/core/http/deadline';
import { toError } from '@/core/http/errors';
import { removeStoredToken, storeToken } from '@/core/storage/token';
import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { notifyError } from '@/data/store/conventions/notifyError';
import { fetch as fetchUniverses } from '@/data/store/slices/universes';
import { FETCH_SUCCESS } from '@/data/store/slices/users/actionTypes';
import { intercomLogin } from '@/integrations/messenger/messengerService';
import { setUserProperties } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';
import { storeCountry } from './country';
import { connectToOneSignal } from './pushSubscription';
import { readUser } from './readUser';
import type { User } from './user';

/** After this time, the sign-in continues without the outside services. */
const SERVICES_TIMEOUT_MS = 5000;

/**
 * Stores the token and the country together, because the next launch uses both. If the phone can't store the token, the
 * session lasts until the app closes.
 */
const saveSession = async (token: string | null, { country_code }: User) => {
  setAuthorizationToken(token);
  const isSameSession = watchSession();
  await Promise.all([
    tryOrReport(() => storeCountry(country_code)),
    tryOrReport(() => (token ? storeToken(token) : removeStoredToken())),
  ]);
  return isSameSession;
};

const logInToServices = async (user: User, isSameSession: () => boolean) => {
  const withTimeout = createDeadline(SERVICES_TIMEOUT_MS);
  await tryOrReport(() => withTimeout(intercomLogin({ email: user.email })));
  return tryOrReport(() => withTimeout(connectToOneSignal(user, isSameSession)));
};

type SignInOptions = {
  /** Dispatched together with the signed-in customer. */
  extraAction?: Action;
  /** False after a newer sign-in or a sign-out: this response is ignored then. */
  isLatest: () => boolean;
};

/** Runs after every successful sign-in, with a password or a social login. */
export const onSigninSuccess = async (
  dispatch: Dispatch,
  session: OpenedSession,
  { extraAction, isLatest }: SignInOptions,
) => {
  try {
    const user = readUser(session.user);
    if (!isLatest()) return;

    const isSameSession = await saveSession(session.token, user);
    if (!isSameSession()) return;
    const subscriptionId = await logInToServices(user, isSameSession);
    // A newer sign-in has succeeded while this one was waiting for the services.
    if (!isSameSession()) return;

    const previousCountry = getCurrentCountry();
    setCurrentCountry(user.country_code);
    setUserProperties(user);

    if (extraAction) dispatch(extraAction);
    dispatch({ type: FETCH_SUCCESS, payload: { ...user, one_signal_user_id: subscriptionId ?? null } });
    if (getCurrentCountry() !== previousCountry) dispatch(fetchUniverses());
  } catch (error) {
    notifyError(toError(error));
    throw error;
  }
};
