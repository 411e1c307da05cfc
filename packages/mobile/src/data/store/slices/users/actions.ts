import { watchSession } from '@/core/http/client';
import { sendChange } from '@/core/http/sendChange';
import { unwrapData } from '@/data/endpoints/responses';
import { user as endpoint } from '@/data/endpoints/user';
import { getUnsavedEdits, hasChanges } from '@/data/session/profileChanges';
import { readUser } from '@/data/session/readUser';
import type { User } from '@/data/session/user';
import { intercomUpdateUser } from '@/integrations/messenger/messengerService';
import { type Action, createAction, type Thunk } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import { takeLatest } from '../../conventions/takeLatest';
import { FETCH_CUSTOMER, FETCH_MEMBERSHIP, FORGET_THIRD_PARTY_AUTH, UPDATE } from './actionTypes';
import type { WithUsers } from './selectors';

/** Never sends the profile again by itself: after a lost response, that could overwrite a newer profile. */
export const update = takeLatest(
  (fields: Partial<User>): Thunk<Promise<Action>, WithUsers> =>
    (dispatch, getState) => {
      const isSameSession = watchSession();
      const edits = getUnsavedEdits(fields, getState().users.current);
      const findSavedProfile = async () => {
        const user = await endpoint.get();
        return !hasChanges(user, edits) && user;
      };
      const save = async () => {
        const response = await sendChange(() => endpoint.update(fields), findSavedProfile);
        const user = readUser(unwrapData(response));
        // The support chat knows customers by their email address: with another one, it would open a new conversation.
        if (edits.email && isSameSession()) intercomUpdateUser({ email: user.email });
        return user;
      };
      return dispatch(apiCall(UPDATE, save));
    },
);
export const fetchMembership = () => apiCall(FETCH_MEMBERSHIP, endpoint.get);
/** For changes of the account outside the app, for example on our web site. */
export const fetchCustomer = () => apiCall(FETCH_CUSTOMER, endpoint.get);
export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
