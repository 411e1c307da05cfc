/*
 * Computes the users slice by mapping each action type to a handler that returns a new state.
 * Sign-ins, provider connections and password resets share `isLoading`, while profile updates and
 * the deletion track their own progress. A received customer is treated in three ways: a sign-in
 * replaces the saved one, an update is merged into it, and a refetch changes three fields. The
 * changes of `thirdPartyAuth` that depend on its earlier value or on the kind of error are left to
 * the helpers.
 */
import type { OAuthCredentials } from '@/data/endpoints/user';
import type { User } from '@/data/session/user';
import type { Action } from '../../conventions/actions';
import type { ApiErrorPayload } from '../../conventions/apiCall';
import { exporter } from '../../conventions/exporter';
import * as types from './actionTypes';
import { initialState, signedOut, type UsersState } from './state';
import {
  failThirdPartyAuth,
  initialThirdPartyAuth,
  type OAuthFailure,
  startThirdPartyAuth,
} from './thirdPartyAuth';

/**
 * Required makes the payload mandatory, so the handlers read it without a check and the
 * dispatching code has to supply it.
 */
type Failed = Required<Action<ApiErrorPayload>>;
type Received = Required<Action<User>>;

/** Sign-ins and password resets share `isLoading` and `errors`. */
const onLoadStart = (state: UsersState): UsersState => ({ ...state, isLoading: true, errors: [] });
const onLoadError = (state: UsersState, { payload }: Failed): UsersState => ({
  ...state,
  isLoading: false,
  errors: payload.errors,
});

export const reducer = exporter(initialState, {
  // `signedOut` must come after `state`, because later keys win and the old customer would
  // otherwise remain.
  [types.SIGNOUT]: (state) => ({
    ...state,
    ...signedOut,
    errors: [],
    // Pending responses are ignored after a sign-out, so these flags must be reset here.
    isLoading: false,
    isUpdating: false,
    deletion: { ...state.deletion, isLoading: false },
  }),
  [types.START_SIGNIN]: onLoadStart,
  // Replaces `current` instead of merging, so that no field of an earlier customer survives. The
  // provider's access token and partial profile are dropped at the same time.
  [types.FETCH_SUCCESS]: (state, { payload }: Received) => ({
    ...state,
    isLoading: false,
    isSignedIn: true,
    current: payload,
    thirdPartyAuth: initialThirdPartyAuth,
    errors: [],
  }),
  [types.FETCH_ERROR]: onLoadError,
  [types.SET_INITIAL_START]: (state) => ({ ...state, isReady: false }),
  [types.SET_INITIAL_SUCCESS]: (state, { payload }: Received) => ({
    ...state,
    isSignedIn: true,
    isReady: true,
    current: payload,
  }),
  // A failed restore also ends the launch, so code that waits for `isReady` does not wait forever.
  [types.SET_INITIAL_FAILURE]: (state) => ({ ...state, ...signedOut, isReady: true }),
  [types.SET_SESSION_HASH]: (state, { payload }: Required<Action<string>>) => ({
    ...state,
    sessionHash: payload,
  }),

  // Everything but `thirdPartyAuth` goes back to its initial value, including the session hash.
  [types.OAUTH_CONNECT.START]: (state, { payload }: Required<Action<OAuthCredentials>>) => ({
    ...initialState,
    isLoading: true,
    thirdPartyAuth: startThirdPartyAuth(state.thirdPartyAuth, payload),
  }),
  [types.OAUTH_CONNECT.SUCCESS]: (state) => ({
    ...state,
    isLoading: false,
    thirdPartyAuth: { ...state.thirdPartyAuth, authorized: true },
  }),
  // The outcome depends on the failure. Status 500 only adds a general error text, while 422 with
  // `redirectToSignup` stores the response as the partial profile for the sign-up form.
  [types.OAUTH_CONNECT.ERROR]: (state, { payload }: Required<Action<OAuthFailure>>) => ({
    ...state,
    isLoading: false,
    thirdPartyAuth: failThirdPartyAuth(state.thirdPartyAuth, payload),
  }),
  [types.FORGET_THIRD_PARTY_AUTH]: (state) => ({ ...state, thirdPartyAuth: initialThirdPartyAuth }),

  [types.PASSWORD_RESET_INIT]: (state) => ({ ...state, passwordReset: false, errors: [], message: '' }),
  [types.PASSWORD_RESET.START]: onLoadStart,
  [types.PASSWORD_RESET.SUCCESS]: (state, { payload }: Required<Action<{ message: string }>>) => ({
    ...state,
    isLoading: false,
    passwordReset: true,
    errors: [],
    message: payload.message,
  }),
  [types.PASSWORD_RESET.ERROR]: onLoadError,

  // Clears `isUpdated`, so that an earlier success is not taken for the result of this request.
  [types.UPDATE.START]: (state) => ({ ...state, isUpdating: true, isUpdated: false, errors: [] }),
  // A field that the payload leaves out keeps its old value: a `last_potential_zip_code` of 75009
  // survives a payload that has only a first name.
  [types.UPDATE.SUCCESS]: (state, { payload }: Received) => ({
    ...state,
    isUpdating: false,
    isUpdated: true,
    // The server does not know the fields that the app sets itself.
    current: { ...state.current, ...payload },
  }),
  [types.UPDATE.ERROR]: (state, { payload }: Failed) => ({
    ...state,
    isUpdating: false,
    errors: payload.errors,
  }),
  [types.UPDATE_LAST_POTENTIAL_ZIP_CODE]: (state, { payload }: Required<Action<{ zipCode: string }>>) => ({
    ...state,
    current: { ...state.current, last_potential_zip_code: payload.zipCode },
  }),
  /** Only what changes without the customer. Everything else stays, because open forms and the basket are based on it. */
  [types.FETCH_CUSTOMER.SUCCESS]: (state, { payload }: Received) => {
    // A field missing from the payload becomes undefined here, and the spread below writes that
    // over the old value. If the payload is only `{ email }`, a saved membership disappears, while
    // the saved name and address stay.
    const { membership, has_pending_orders, tolvik_care_pairing_initialized } = payload;
    const current = { ...state.current, membership, has_pending_orders, tolvik_care_pairing_initialized };
    return { ...state, current };
  },

  [types.DELETE.START]: (state) => ({
    ...state,
    deletion: { isLoading: true, isSuccess: false, errors: [] },
  }),
  // Records the outcome only. This action leaves `current` and `isSignedIn` alone, and the
  // deletion screen reads `isSuccess` afterwards.
  [types.DELETE.SUCCESS]: (state) => ({
    ...state,
    deletion: { isLoading: false, isSuccess: true, errors: [] },
  }),
  [types.DELETE.ERROR]: (state, { payload }: Failed) => ({
    ...state,
    deletion: { isLoading: false, isSuccess: false, errors: payload.errors },
  }),
});
