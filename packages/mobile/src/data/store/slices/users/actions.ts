import { watchSession } from '@/core/http/client';
import { createLatestRequest } from '@/core/http/latestRequest';
import { sendChange } from '@/core/http/sendChange';
import { unwrapData } from '@/data/endpoints/responses';
import { user as endpoint } from '@/data/endpoints/user';
import { hasChanges } from '@/data/session/profileChanges';
import { readUser } from '@/data/session/readUser';
import type { User } from '@/data/session/user';
import { intercomUpdateUser } from '@/integrations/messenger/messengerService';
import { type Action, createAction, type Thunk } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import { filterDispatch } from '../../conventions/filterDispatch';
import { takeLatest } from '../../conventions/takeLatest';
import { FETCH_CUSTOMER, FORGET_THIRD_PARTY_AUTH, UPDATE } from './actionTypes';

const customerRequests = createLatestRequest();

/**
 * Pass only what the customer has edited: the rest of the profile may have changed on another device. Never sends the
 * edits again by itself: after a lost response, that could overwrite a newer profile.
 */
export const update = takeLatest(
  (edits: Partial<User>): Thunk<Promise<Action>> =>
    async (dispatch) => {
      const isSameSession = watchSession();
      const findSavedProfile = async () => {
        const user = await endpoint.get();
        return !hasChanges(user, edits) && user;
      };
      const save = async () => {
        const response = await sendChange(() => endpoint.update(edits), findSavedProfile);
        const user = readUser(unwrapData(response));
        // Requests that have left before this change must not undo it.
        customerRequests.forget();
        // The support chat knows customers by their email address: with another one, it would open a new conversation.
        if (edits.email && isSameSession()) intercomUpdateUser({ email: user.email });
        return user;
      };
      const outcome = await dispatch(apiCall(UPDATE, save));
      // A booking on another phone, which locks the address, can be the reason for the refusal.
      if (outcome.type === UPDATE.ERROR) dispatch(fetchCustomer());
      return outcome;
    },
);

/** Refetches the customer, whose account may have changed on another device or on our web site. */
export const fetchCustomer = (): Thunk<Promise<Action>> => (dispatch, getState) =>
  apiCall(FETCH_CUSTOMER, endpoint.get)(filterDispatch(dispatch, getState, customerRequests.begin()));

export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
