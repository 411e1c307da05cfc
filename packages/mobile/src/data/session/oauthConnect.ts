import { ApiError } from '@/core/http/ApiError';
import { toError } from '@/core/http/errors';
import { user as endpoint, type OAuthCredentials } from '@/data/endpoints/user';
import type { Dispatch } from '@/data/store/conventions/actions';
import { OAUTH_CONNECT } from '@/data/store/slices/users/actionTypes';
import { openSession } from './openSession';
import type { User } from './user';

/** Apple only sends the customer's name to the app, not to the server. Adds it for the sign-up form. */
const withAppleName = (error: Error, { firstName, lastName }: OAuthCredentials) => {
  if (!(error instanceof ApiError)) return error;
  const response = error.response as Partial<User> | null;
  return new ApiError(error.message, error.status, error.errors, {
    ...response,
    first_name: response?.first_name || firstName,
    last_name: response?.last_name || lastName,
  });
};

/**
 * Signs in with Facebook, Google or Apple. `redirectToSignup` decides whether customers without an account get the
 * sign-up form or an error.
 */
export const oauthConnect =
  (redirectToSignup: boolean) =>
  (credentials: OAuthCredentials, newUser?: object) =>
  async (dispatch: Dispatch) => {
    dispatch({ type: OAUTH_CONNECT.START, payload: credentials });
    await openSession(dispatch, {
      send: () => endpoint.oauthConnect(credentials, newUser),
      extraAction: { type: OAUTH_CONNECT.SUCCESS },
      onFailure: (failure) => {
        const error = toError(failure);
        const isAppleSignUp = credentials.provider === 'apple' && redirectToSignup;
        const errorResponse = isAppleSignUp ? withAppleName(error, credentials) : error;
        dispatch({ type: OAUTH_CONNECT.ERROR, payload: { errorResponse, redirectToSignup } });
      },
    });
  };
