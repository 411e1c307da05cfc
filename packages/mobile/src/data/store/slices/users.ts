import { user as endpoint } from '@/data/endpoints/user';
import type { ErrorTexts } from '@/data/http/ApiError';
import type { OAuthCredentials } from '@/data/session/oauthCredentials';
import type { User } from '@/data/session/user';
import { type Action, actionTypes, createAction } from '../conventions/actions';
import { unwrapAnswer } from '../conventions/answer';
import { type ApiErrorPayload, apiCall } from '../conventions/apiCall';
import { exporter } from '../conventions/exporter';
import {
  onQueryError,
  onQueryStart,
  onQuerySuccess,
  type QueryState,
  queryInitialState,
} from '../conventions/queryState';
import {
  failThirdPartyAuth,
  initialThirdPartyAuth,
  type OAuthFailure,
  startThirdPartyAuth,
  type ThirdPartyAuth,
} from './thirdPartyAuth';

export type UsersState = {
  /** Empty while nobody is signed in. */
  current: Partial<User>;
  isSignedIn: boolean;
  /** The session of the last launch was restored, or could not be. */
  isReady: boolean;
  isLoading: boolean;
  isUpdating: boolean;
  isUpdated: boolean;
  errors: ErrorTexts;
  passwordReset: boolean;
  message: string;
  /** The cookie that opens the customer area of the web site. */
  sessionHash?: string;
  thirdPartyAuth: ThirdPartyAuth;
  deletion: QueryState<unknown>;
};
type WithUsers = { users: UsersState };

export const SIGNOUT = 'USER_SIGNOUT';
export const START_SIGNIN = 'USER_START_SIGNIN';
export const FETCH_SUCCESS = 'USER_FETCH_SUCCESS';
export const FETCH_ERROR = 'USER_FETCH_ERROR';
export const SET_INITIAL_SUCCESS = 'USER_SET_INITIAL_SUCCESS';
export const SET_INITIAL_FAILURE = 'USER_SET_INITIAL_FAILURE';
export const PASSWORD_RESET_INIT = 'USER_PASSWORD_RESET_INIT';
export const PASSWORD_RESET = actionTypes('USER_PASSWORD_RESET');
export const UPDATE_LAST_POTENTIAL_ZIP_CODE = 'USER_UPDATE_LAST_POTENTIAL_ZIP_CODE';
export const OAUTH_CONNECT = actionTypes('USER_OAUTH_CONNECT');
export const FORGET_THIRD_PARTY_AUTH = 'USER_FORGET_THIRD_PARTY_AUTH';
export const SET_SESSION_HASH = 'USER_SET_SESSION_HASH';
export const UPDATE = actionTypes('USER_UPDATE');
export const DELETE = actionTypes('USER_DELETE');
export const FETCH_MEMBERSHIP = actionTypes('USER_FETCH_MEMBERSHIP');

export const initialState: UsersState = {
  current: {},
  isSignedIn: false,
  isReady: false,
  isLoading: false,
  isUpdating: false,
  isUpdated: false,
  errors: [],
  passwordReset: false,
  message: '',
  sessionHash: undefined,
  thirdPartyAuth: initialThirdPartyAuth,
  deletion: queryInitialState,
};

const onStart = (state: UsersState): UsersState => ({ ...state, isLoading: true, errors: [] });
const onError = (state: UsersState, { payload }: Required<Action<ApiErrorPayload>>): UsersState => ({
  ...state,
  isLoading: false,
  errors: payload.errors,
});

/** The next person on this phone must meet nothing of the one who left. */
const signedOut = {
  isSignedIn: false,
  current: {},
  sessionHash: undefined,
  thirdPartyAuth: initialThirdPartyAuth,
} satisfies Partial<UsersState>;

export const reducer = exporter(initialState, {
  [SIGNOUT]: (state) => ({
    ...state,
    ...signedOut,
    errors: [],
    // Answers that are still on their way are dropped, so nothing else would end these.
    isLoading: false,
    isUpdating: false,
    deletion: { ...state.deletion, isLoading: false },
  }),
  [START_SIGNIN]: onStart,
  [FETCH_SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    isLoading: false,
    isSignedIn: true,
    current: payload,
    thirdPartyAuth: initialThirdPartyAuth,
    errors: [],
  }),
  [FETCH_ERROR]: onError,
  [SET_INITIAL_SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    isSignedIn: true,
    isReady: true,
    current: payload,
  }),
  [SET_INITIAL_FAILURE]: (state) => ({ ...state, isSignedIn: false, isReady: true }),
  [PASSWORD_RESET_INIT]: (state) => ({ ...state, passwordReset: false, errors: [], message: '' }),
  [PASSWORD_RESET.START]: onStart,
  [PASSWORD_RESET.SUCCESS]: (state, { payload }: Required<Action<{ message: string }>>) => ({
    ...state,
    isLoading: false,
    passwordReset: true,
    errors: [],
    message: payload.message,
  }),
  [PASSWORD_RESET.ERROR]: onError,
  [UPDATE_LAST_POTENTIAL_ZIP_CODE]: (state, { payload }: Required<Action<{ zipCode: string }>>) => ({
    ...state,
    current: { ...state.current, last_potential_zip_code: payload.zipCode },
  }),
  [OAUTH_CONNECT.START]: (state, { payload }: Required<Action<OAuthCredentials>>) => ({
    ...initialState,
    isLoading: true,
    thirdPartyAuth: startThirdPartyAuth(state.thirdPartyAuth, payload),
  }),
  [OAUTH_CONNECT.SUCCESS]: (state) => ({
    ...state,
    isLoading: false,
    thirdPartyAuth: { ...state.thirdPartyAuth, authorized: true },
  }),
  [OAUTH_CONNECT.ERROR]: (state, { payload }: Required<Action<OAuthFailure>>) => ({
    ...state,
    isLoading: false,
    thirdPartyAuth: failThirdPartyAuth(state.thirdPartyAuth, payload),
  }),
  [FORGET_THIRD_PARTY_AUTH]: (state) => ({ ...state, thirdPartyAuth: initialThirdPartyAuth }),
  [SET_SESSION_HASH]: (state, { payload }: Required<Action<string>>) => ({ ...state, sessionHash: payload }),
  [UPDATE.START]: (state) => ({ ...state, isUpdated: false, isUpdating: true, errors: [] }),
  [UPDATE.SUCCESS]: (state, { payload }: Required<Action<User | { data: User }>>) => ({
    ...state,
    isUpdating: false,
    isUpdated: true,
    current: unwrapAnswer(payload),
  }),
  [UPDATE.ERROR]: (state, { payload }: Required<Action<ApiErrorPayload>>) => ({
    ...state,
    isUpdated: false,
    isUpdating: false,
    errors: payload.errors,
  }),
  [DELETE.START]: (state) => ({ ...state, deletion: onQueryStart(state.deletion) }),
  [DELETE.SUCCESS]: (state, action: Required<Action<{ data?: unknown }>>) => ({
    ...state,
    ...signedOut,
    deletion: onQuerySuccess(state.deletion, action),
  }),
  [DELETE.ERROR]: (state, action: Required<Action<ApiErrorPayload>>) => ({
    ...state,
    deletion: onQueryError(state.deletion, action),
  }),
  [FETCH_MEMBERSHIP.START]: onStart,
  [FETCH_MEMBERSHIP.SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    isLoading: false,
    errors: [],
    current: { ...state.current, membership: payload.membership },
  }),
  [FETCH_MEMBERSHIP.ERROR]: onError,
});

export const getCurrentUser = ({ users }: WithUsers) =>
  users.current.email ? (users.current as User) : undefined;
export const sessionHashSelector = ({ users }: WithUsers) => users.sessionHash;

export const update = (fields: Partial<User>) => apiCall(UPDATE, () => endpoint.update(fields));
export const fetchMembership = () => apiCall(FETCH_MEMBERSHIP, endpoint.get);
export const forgetThirdPartyAuth = () => createAction(FORGET_THIRD_PARTY_AUTH);
