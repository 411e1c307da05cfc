import { isSupportedCountry } from '@tolvik/common/country';
import { getAuthorizationToken, type OpenedSession, setAuthorizationToken } from '@/data/http/client';
import { createDeadline } from '@/data/http/deadline';
import { toError } from '@/data/http/errors';
import { removeStoredToken, storeToken } from '@/data/storage/token';
import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { notifyError } from '@/data/store/conventions/notifyError';
import { fetch as fetchUniverses } from '@/data/store/slices/universes';
import { FETCH_SUCCESS } from '@/data/store/slices/users/actionTypes';
import { intercomLogin } from '@/integrations/messenger/messengerService';
import { setUserProperties } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';
import { getUserCountry, setUserCountry } from './country';
import { connectToOneSignal } from './pushSubscription';
import { readUser } from './readUser';
import type { User } from './user';

/** How long a customer waits for the outside services before the app goes on without them. */
const SERVICES_TIMEOUT_MS = 5000;

/** A phone that can't store the token keeps the session until the app closes. */
const keepToken = async (token: string | null) => {
  setAuthorizationToken(token);
  const keptToken = getAuthorizationToken();
  await tryOrReport(() => (token ? storeToken(token) : removeStoredToken()));
  return { isReplaced: () => getAuthorizationToken() !== keptToken };
};

/** Gives whether the app now speaks for another country than before. */
const followCountry = async ({ country_code }: User) => {
  const stored = await tryOrReport(getUserCountry);
  if (stored === country_code || !isSupportedCountry(country_code)) return false;
  await tryOrReport(() => setUserCountry(country_code));
  return true;
};

const introduceToServices = async (user: User) => {
  const inTime = createDeadline(SERVICES_TIMEOUT_MS);
  await tryOrReport(() => inTime(intercomLogin({ email: user.email })));
  return tryOrReport(() => inTime(connectToOneSignal(user)));
};

type Arrival = {
  /** Dispatched together with the arrival of the customer. */
  alongside?: Action;
  /** False once the customer has tried again: this answer comes too late then. */
  isNewest: () => boolean;
};

/** What follows every accepted sign-in, whichever way the customer came. */
export const onSigninSuccess = async (
  dispatch: Dispatch,
  session: OpenedSession,
  { alongside, isNewest }: Arrival,
) => {
  try {
    const user = readUser(session.user);
    if (!isNewest()) return;

    const { isReplaced } = await keepToken(session.token);
    const subscriptionId = await introduceToServices(user);
    // The services took their time, and a newer sign-in was accepted meanwhile.
    if (isReplaced()) return;

    const hasMoved = await followCountry(user);
    setUserProperties(user);

    if (alongside) dispatch(alongside);
    dispatch({ type: FETCH_SUCCESS, payload: { ...user, one_signal_user_id: subscriptionId ?? null } });
    if (hasMoved) dispatch(fetchUniverses());
  } catch (error) {
    notifyError(toError(error));
    throw error;
  }
};
