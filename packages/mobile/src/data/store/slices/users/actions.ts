import { user as endpoint } from '@/data/endpoints/user';
import type { User } from '@/data/session/user';
import { createAction } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import { FETCH_MEMBERSHIP, FORGET_THIRD_PARTY_AUTH, UPDATE } from './actionTypes';

export const update = (fields: Partial<User>) => apiCall(UPDATE, () => endpoint.update(fields));
export const fetchMembership = () => apiCall(FETCH_MEMBERSHIP, endpoint.get);
export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
