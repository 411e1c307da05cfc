import { isSupportedCountry } from '@tolvik/common/country';
import { type OpenedSession, setAuthorizationToken, watchSession } from '@/data/http/client';
import { createDeadline } from '@/data/http/deadline';
import { toError } from '@/data/http/errors';
import { readStoredToken, removeStoredToken, storeToken } from '@/data/storage/token';
import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { notifyError } from '@/data/store/conventions/notifyError';
import { fetch as fetchUniverses } from '@/data/store/slices/universes';
import { FETCH_SUCCESS } from '@/data/store/slices/users/actionTypes';
import { intercomLogin, intercomLogout } from '@/integrations/messenger/messengerService';
import { setUserProperties } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';
import { getUserCountry, setUserCountry } from './country';
import { connectToOneSignal } from './pushSubscription';
import { readUser } from './readUser';
import type { User } from './user';

/** After this time, the sign-in continues without the outside services. */
const SERVICES_TIMEOUT_MS = 5000;

/** If the phone can't store the token, the session lasts until the app closes. */
const saveToken = async (token: string | null) => {
  setAuthorizationToken(token);
  const isSameSession = watchSession();
  await tryOrReport(() => (token ? storeToken(token) : removeStoredToken()));
  return isSameSession;
};

/** Returns whether the country of the app has changed. */
const updateCountry = async ({ country_code }: User) => {
  const stored = await tryOrReport(getUserCountry);
  if (stored === country_code || !isSupportedCountry(country_code)) return false;
  await tryOrReport(() => setUserCountry(country_code));
  return true;
};

const logInToServices = async (user: User, isSameSession: () => boolean, isMessengerInUse: boolean) => {
  const withTimeout = createDeadline(SERVICES_TIMEOUT_MS);
  const logInToMessenger = async () => {
    // The messenger rejects a login while another customer is logged in.
    if (isMessengerInUse) await intercomLogout();
    if (isSameSession()) await intercomLogin({ email: user.email });
  };
  await tryOrReport(() => withTimeout(logInToMessenger()));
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
    // Left if the launch could not restore the last session. Its customer is still logged in to the messenger.
    const storedToken = await tryOrReport(readStoredToken);
    if (!isLatest()) return;

    const isSameSession = await saveToken(session.token);
    const subscriptionId = await logInToServices(user, isSameSession, Boolean(storedToken));
    // A newer sign-in has succeeded while this one was waiting for the services.
    if (!isSameSession()) return;

    const hasCountryChanged = await updateCountry(user);
    setUserProperties(user);

    if (extraAction) dispatch(extraAction);
    dispatch({ type: FETCH_SUCCESS, payload: { ...user, one_signal_user_id: subscriptionId ?? null } });
    if (hasCountryChanged) dispatch(fetchUniverses());
  } catch (error) {
    notifyError(toError(error));
    throw error;
  }
};
