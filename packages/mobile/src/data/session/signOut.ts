import { session } from '@/data/endpoints/session';
import { getAuthorizationToken } from '@/data/http/client';
import { createDeadline } from '@/data/http/deadline';
import type { Dispatch } from '@/data/store/conventions/actions';
import type { UsersState } from '@/data/store/slices/users/state';
import { getOneSignalId } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import { takeRegisteredSubscriptionId, unsubscribeFromPushes } from './deviceInfos';
import { endSession } from './endSession';

/** The end of the session does not wait longer than this for that of the pushes. */
const PUSH_TIMEOUT_MS = 5000;

type Leaving = {
  token: string;
  /** The subscriptions under which the marketplace may know this phone. */
  ownIds: (string | null | undefined)[];
};

/** The customer's pushes may go to another phone of theirs by now: that one keeps them. */
const endOwnPushes = async ({ token, ownIds }: Leaving) => {
  const subscriptionId = await getOneSignalId();
  if (subscriptionId && ownIds.includes(subscriptionId)) await unsubscribeFromPushes(token);
};

const endOnServer = async (leaving: Leaving) => {
  const inTime = createDeadline(PUSH_TIMEOUT_MS);
  await tryOrReport(() => inTime(endOwnPushes(leaving)));
  await tryOrReport(() => session.del(leaving.token));
};

/** The phone is free for the next customer at once. The marketplace hears of it in the name of the one who left. */
export const signout = () => async (dispatch: Dispatch, getState: () => { users: UsersState }) => {
  const token = getAuthorizationToken();
  const ownIds = [getState().users.current.one_signal_user_id, takeRegisteredSubscriptionId()];
  await Promise.all([token && endOnServer({ token, ownIds }), endSession(dispatch)]);
};
