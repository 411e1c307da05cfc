import { watchSession } from '@/core/http/client';
import { sendChange } from '@/core/http/sendChange';
import { unwrapData } from '@/data/endpoints/responses';
import { password } from '@/data/endpoints/session';
import { user as endpoint } from '@/data/endpoints/user';
import { hasChanges } from '@/data/session/profileChanges';
import { readUser, type User } from '@/data/session/user';
import { intercomUpdateUser } from '@/integrations/messenger/messengerService';
import { createAction } from '../../conventions/actions';
import { apiCall } from '../../conventions/apiCall';
import {
  FETCH_CUSTOMER,
  FORGET_THIRD_PARTY_AUTH,
  PASSWORD_RESET,
  PASSWORD_RESET_INIT,
  UPDATE,
} from './actionTypes';

/** Pass only what the customer has edited: the rest of the profile may have changed on another device. */
export const update = (edits: Partial<User>) => {
  const findSavedProfile = async () => {
    const user = await endpoint.get();
    return !hasChanges(user, edits) && user;
  };
  return apiCall(UPDATE, async () => {
    const isSameSession = watchSession();
    const response = await sendChange(() => endpoint.update(edits), findSavedProfile);
    const user = readUser(unwrapData(response));
    // The support chat knows customers by their email address: with another one, it would open a new conversation.
    if (edits.email && isSameSession()) intercomUpdateUser({ email: user.email });
    return user;
  });
};

/** Refetches the customer's membership, and whether a booking is under way, which locks the address in the profile. */
export const fetchCustomer = () => apiCall(FETCH_CUSTOMER, endpoint.get);

export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);

export const initForgottenPassword = () => createAction(PASSWORD_RESET_INIT);
export const forgottenPassword = (fields: { email: string }) =>
  apiCall(PASSWORD_RESET, () => password.create(fields));
