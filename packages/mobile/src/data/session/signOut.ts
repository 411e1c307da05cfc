import { getAuthorizationToken } from '@/core/http/client';
import { createDeadline } from '@/core/http/deadline';
import { session } from '@/data/endpoints/session';
import type { Dispatch } from '@/data/store/conventions/actions';
import type { UsersState } from '@/data/store/slices/users/state';
import { getOneSignalId } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import { takeRegisteredSubscriptionId, unsubscribeFromPushes } from './deviceInfos';
import { endSession } from './endSession';

/** After this time, the session is ended even if the push subscription could not be removed. */
const PUSH_TIMEOUT_MS = 5000;

type EndedSession = {
  token: string;
  /** The push subscriptions of this phone that the server may know. */
  subscriptionIds: (string | null | undefined)[];
};

/** Only removes the subscription of this phone: the customer may also use another one. */
const removePushSubscription = async ({ token, subscriptionIds }: EndedSession) => {
  const subscriptionId = await getOneSignalId();
  if (subscriptionId && subscriptionIds.includes(subscriptionId)) await unsubscribeFromPushes(token);
};

const endSessionOnServer = async (endedSession: EndedSession) => {
  const withTimeout = createDeadline(PUSH_TIMEOUT_MS);
  await tryOrReport(() => withTimeout(removePushSubscription(endedSession)));
  await tryOrReport(() => session.del(endedSession.token));
};

/** The next customer can use the app at once. The requests to the server still use the previous customer's token. */
export const signout = () => async (dispatch: Dispatch, getState: () => { users: UsersState }) => {
  const token = getAuthorizationToken();
  const subscriptionIds = [getState().users.current.one_signal_user_id, takeRegisteredSubscriptionId()];
  await Promise.all([token && endSessionOnServer({ token, subscriptionIds }), endSession(dispatch)]);
};
