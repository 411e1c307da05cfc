import { unwrapData } from '@/data/endpoints/responses';
import { user as endpoint } from '@/data/endpoints/user';
import { readUser } from '@/data/session/readUser';
import type { User } from '@/data/session/user';
import { createAction } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import { FETCH_CUSTOMER, FETCH_MEMBERSHIP, FORGET_THIRD_PARTY_AUTH, UPDATE } from './actionTypes';

export const update = (fields: Partial<User>) =>
  apiCall(UPDATE, async () => readUser(unwrapData(await endpoint.update(fields))));
export const fetchMembership = () => apiCall(FETCH_MEMBERSHIP, endpoint.get);
/** For changes of the account outside the app, for example on our web site. */
export const fetchCustomer = () => apiCall(FETCH_CUSTOMER, endpoint.get);
export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
