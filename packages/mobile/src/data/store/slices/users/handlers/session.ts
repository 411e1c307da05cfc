/*
 * Handles restoring the last session, signing in and signing out. A sign-in sets `isLoading` until
 * FETCH_SUCCESS saves the customer or FETCH_ERROR saves the errors. Connecting through a provider
 * is a separate step that fills `thirdPartyAuth`.
 */
import type { OAuthCredentials } from '@/data/session/oauthCredentials';
import type { User } from '@/data/session/user';
import type { Action } from '../../../conventions/actions';
import type { Handlers } from '../../../conventions/exporter';
import {
  FETCH_ERROR,
  FETCH_SUCCESS,
  FORGET_THIRD_PARTY_AUTH,
  OAUTH_CONNECT,
  SET_INITIAL_FAILURE,
  SET_INITIAL_START,
  SET_INITIAL_SUCCESS,
  SET_SESSION_HASH,
  SIGNOUT,
  START_SIGNIN,
  STOP_WAITING,
} from '../actionTypes';
import { initialState, signedOut, type UsersState } from '../state';
import {
  failThirdPartyAuth,
  initialThirdPartyAuth,
  type OAuthFailure,
  startThirdPartyAuth,
} from '../thirdPartyAuth';
import { onLoadError, onLoadStart } from './loading';

/** Signing in and out. */
export const session: Handlers<UsersState> = {
  // Spreads `signedOut` after `state`, because later keys win: in the reverse order the old
  // customer would come back.
  [SIGNOUT]: (state) => ({
    ...state,
    ...signedOut,
    errors: [],
    // Pending responses are ignored after a sign-out, so these flags must be reset here.
    isLoading: false,
    isUpdating: false,
    deletion: { ...state.deletion, isLoading: false },
  }),
  [START_SIGNIN]: onLoadStart,
  // Ends the wait without a result, so the customer and any errors stay as they are.
  [STOP_WAITING]: (state) => ({ ...state, isLoading: false }),
  [FETCH_SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    isLoading: false,
    isSignedIn: true,
    current: payload,
    thirdPartyAuth: initialThirdPartyAuth,
    errors: [],
  }),
  [FETCH_ERROR]: onLoadError,
  [SET_INITIAL_START]: (state) => ({ ...state, isReady: false }),
  [SET_INITIAL_SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    isSignedIn: true,
    isReady: true,
    current: payload,
  }),
  [SET_INITIAL_FAILURE]: (state) => ({ ...state, ...signedOut, isReady: true }),
  // Starts from `initialState`, so data of an earlier customer disappears. The previous
  // `thirdPartyAuth` is passed on because its profile is kept if the access token is the same.
  [OAUTH_CONNECT.START]: (state, { payload }: Required<Action<OAuthCredentials>>) => ({
    ...initialState,
    isLoading: true,
    thirdPartyAuth: startThirdPartyAuth(state.thirdPartyAuth, payload),
  }),
  // The provider's confirmation alone does not sign the customer in: `isSignedIn` is left to
  // FETCH_SUCCESS.
  [OAUTH_CONNECT.SUCCESS]: (state) => ({
    ...state,
    isLoading: false,
    thirdPartyAuth: { ...state.thirdPartyAuth, authorized: true },
  }),
  // An error can still authorize: status 422 with `redirectToSignup` and an email in the response
  // gives `authorized: true` and no errors.
  [OAUTH_CONNECT.ERROR]: (state, { payload }: Required<Action<OAuthFailure>>) => ({
    ...state,
    isLoading: false,
    thirdPartyAuth: failThirdPartyAuth(state.thirdPartyAuth, payload),
  }),
  [FORGET_THIRD_PARTY_AUTH]: (state) => ({ ...state, thirdPartyAuth: initialThirdPartyAuth }),
  [SET_SESSION_HASH]: (state, { payload }: Required<Action<string>>) => ({ ...state, sessionHash: payload }),
};
