import type { PostalAddress } from '@tolvik/common/address';
import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { Salutation } from '@tolvik/common/texts/translate';
import { isRejectionStatus } from '@/core/http/ApiError';
import { user as endpoint } from '@/data/endpoints/user';
import { type Action, actionTypes, createAction } from '../conventions/actions';
import { type ApiErrorPayload, apiCall } from '../conventions/apiCall';
import { exporter } from '../conventions/exporter';
import { FETCH_SUCCESS } from './users/actionTypes';

/** The values of the sign-up form. They are deleted after the account has been created. */
export type NewUserState = {
  salutation: Salutation | '';
  first_name: string;
  last_name: string;
  password: string;
  address_details: string;
  phone: string;
  email: string;
  /** Whether the customer has accepted the terms and conditions. */
  cguChecked: boolean;
  address: PostalAddress;
  /**
   * `result` is set when `isLoaded` is true. If the check fails, only `errors` is set, and the customer can't continue.
   */
  emailTaken: { isLoading: boolean; isLoaded: boolean; result: boolean | null; errors: ErrorTexts };
};

export const SET = 'NEW_USER_SET';
export const EMAIL_TAKEN_CHECK = actionTypes('NEW_USER_EMAIL_TAKEN_CHECK');

export const initialState: NewUserState = {
  salutation: '',
  first_name: '',
  last_name: '',
  password: '',
  address_details: '',
  phone: '',
  email: '',
  cguChecked: false,
  address: {},
  emailTaken: { isLoading: false, isLoaded: false, result: null, errors: [] },
};

const { emailTaken: unchecked } = initialState;

export const reducer = exporter(initialState, {
  [FETCH_SUCCESS]: () => initialState,
  [SET]: (state, { payload }: Required<Action<{ user: Partial<NewUserState> }>>) => ({
    ...state,
    ...payload.user,
  }),
  [EMAIL_TAKEN_CHECK.START]: (state) => ({ ...state, emailTaken: { ...unchecked, isLoading: true } }),
  [EMAIL_TAKEN_CHECK.SUCCESS]: (state) => ({
    ...state,
    emailTaken: { ...unchecked, isLoaded: true, result: false },
  }),
  [EMAIL_TAKEN_CHECK.ERROR]: (state, { payload }: Required<Action<ApiErrorPayload>>) => ({
    ...state,
    // The server rejects an email address that has an account. Other errors say nothing about the address.
    emailTaken:
      payload.status && isRejectionStatus(payload.status)
        ? { ...unchecked, isLoaded: true, result: true }
        : { ...unchecked, errors: payload.errors },
  }),
});

export const set = (fields: Partial<NewUserState>) => createAction(SET, { user: fields });
export const checkEmailTaken = ({ email }: { email: string }) =>
  apiCall(EMAIL_TAKEN_CHECK, () => endpoint.emailExists({ email }));
