import { session } from '@/data/endpoints/session';
import { getAuthorizationToken } from '@/data/http/client';
import { createDeadline } from '@/data/http/deadline';
import type { Dispatch } from '@/data/store/conventions/actions';
import type { UsersState } from '@/data/store/slices/users/state';
import { attempt } from '@/integrations/attempt';
import { getOneSignalId } from '@/integrations/push/pushService';
import { getRegisteredSubscriptionId, updateDeviceInfosAndOneSignalIdForUser } from './deviceInfos';
import { endSession } from './endSession';

/** Whoever leaves does not wait longer than this for the marketplace. */
const SERVER_PATIENCE_MS = 5000;

const endOnServer = async (recordedId?: string | null) => {
  const inTime = createDeadline(SERVER_PATIENCE_MS);
  const subscriptionId = await attempt(() => inTime(getOneSignalId()));
  // The customer's pushes may go to another phone of theirs by now: that one keeps them.
  if (subscriptionId && [recordedId, getRegisteredSubscriptionId()].includes(subscriptionId))
    await attempt(() => inTime(updateDeviceInfosAndOneSignalIdForUser(null)));
  await attempt(() => inTime(session.del()));
};

/** Ends signed out on this phone, whatever the marketplace says. */
export const signout = () => async (dispatch: Dispatch, getState: () => { users: UsersState }) => {
  const token = getAuthorizationToken();
  await endOnServer(getState().users.current.one_signal_user_id);
  // A second press must not sign out whoever came after the first one.
  if (getAuthorizationToken() === token) await endSession(dispatch);
};
