import { errorNotifier } from '@tolvik/common/errorNotifier';
import { getAuthorizationToken, setAuthorizationToken } from '@/core/http/client';
import { removeStoredToken } from '@/core/storage/token';
import { clearCustomerQueries } from '@/data/queries/clearCustomerQueries';
import type { Dispatch } from '@/data/store/conventions/actions';
import { SIGNOUT } from '@/data/store/slices/users/actionTypes';
import { files } from '@/integrations/files/files';
import { intercomLogout } from '@/integrations/messenger/messengerService';
import { logoutOneSignal } from '@/integrations/push/pushService';
import { social } from '@/integrations/social/social';
import { signout as signOutOfTracking } from '@/integrations/tracking/identity';
import { tryOrReport } from '@/integrations/tryOrReport';
import { webCookies } from '@/integrations/webView/webCookies';
import { cancelAttempts } from './openSession';
import { endSessionOnServer } from './phoneRegistration';

/**
 * Logs the customer out of all outside services and deletes the downloaded documents, also when the session has expired:
 * otherwise, the next customer would find the support chat and the social logins of the last one. An error in one step
 * does not stop the others.
 */
export const logOutOfServices = () =>
  Promise.all([
    tryOrReport(webCookies.clear),
    tryOrReport(files.deleteAll),
    intercomLogout(),
    logoutOneSignal(),
    tryOrReport(() => errorNotifier.setUser(null)),
    signOutOfTracking(),
    tryOrReport(social.logOut),
  ]);

/** Deletes the customer's data from this phone. The app's own state is cleared at once. */
export const endSession = async (dispatch: Dispatch) => {
  cancelAttempts();
  setAuthorizationToken(null);
  dispatch({ type: SIGNOUT });
  clearCustomerQueries();
  await Promise.all([tryOrReport(removeStoredToken), logOutOfServices()]);
};

/** The next customer can use the app at once, before the server has responded. */
export const signout = () => async (dispatch: Dispatch) => {
  const token = getAuthorizationToken();
  await Promise.all([token && endSessionOnServer(token), endSession(dispatch)]);
};
