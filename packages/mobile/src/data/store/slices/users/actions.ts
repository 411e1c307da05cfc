import { unwrapData } from '@/data/endpoints/responses';
import { user as endpoint } from '@/data/endpoints/user';
import { NoResponseError } from '@/data/http/ApiError';
import { sendChange } from '@/data/http/sendChange';
import { readUser } from '@/data/session/readUser';
import type { User } from '@/data/session/user';
import { createAction } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import { FETCH_CUSTOMER, FETCH_MEMBERSHIP, FORGET_THIRD_PARTY_AUTH, UPDATE } from './actionTypes';

export const update = (fields: Partial<User>) => {
  const send = () => endpoint.update(fields);
  return apiCall(UPDATE, async () => {
    // The profile may be saved although the response was lost: saving the same fields again is harmless.
    const response = await sendChange(send, async (failure) => failure instanceof NoResponseError && send());
    return readUser(unwrapData(response));
  });
};
export const fetchMembership = () => apiCall(FETCH_MEMBERSHIP, endpoint.get);
/** For changes of the account outside the app, for example on our web site. */
export const fetchCustomer = () => apiCall(FETCH_CUSTOMER, endpoint.get);
export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
