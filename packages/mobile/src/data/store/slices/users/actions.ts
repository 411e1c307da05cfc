import { unwrapData } from '@/data/endpoints/responses';
import { user as endpoint } from '@/data/endpoints/user';
import { sendChange } from '@/data/http/sendChange';
import { getUnsavedEdits, hasChanges } from '@/data/session/profileChanges';
import { readUser } from '@/data/session/readUser';
import type { User } from '@/data/session/user';
import { type Action, createAction, type Thunk } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import { takeLatest } from '../../conventions/takeLatest';
import { FETCH_CUSTOMER, FETCH_MEMBERSHIP, FORGET_THIRD_PARTY_AUTH, UPDATE } from './actionTypes';
import type { WithUsers } from './selectors';

/** Never sends the profile again by itself: after a lost response, that could overwrite a newer profile. */
export const update = takeLatest(
  (fields: Partial<User>): Thunk<Promise<Action>, WithUsers> =>
    (dispatch, getState) => {
      const edits = getUnsavedEdits(fields, getState().users.current);
      const findSavedProfile = async () => {
        const user = await endpoint.get();
        return !hasChanges(user, edits) && user;
      };
      const save = () => sendChange(() => endpoint.update(fields), findSavedProfile);
      return dispatch(apiCall(UPDATE, async () => readUser(unwrapData(await save()))));
    },
);
export const fetchMembership = () => apiCall(FETCH_MEMBERSHIP, endpoint.get);
/** For changes of the account outside the app, for example on our web site. */
export const fetchCustomer = () => apiCall(FETCH_CUSTOMER, endpoint.get);
export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
