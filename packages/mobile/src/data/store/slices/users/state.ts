import type { ErrorTexts } from '@/data/http/ApiError';
import type { User } from '@/data/session/user';
import { type QueryState, queryInitialState } from '../../conventions/queryState';
import { initialThirdPartyAuth, type ThirdPartyAuth } from './thirdPartyAuth';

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

/** The next person on this phone must meet nothing of the one who left. */
export const signedOut = {
  isSignedIn: false,
  current: {},
  sessionHash: undefined,
  thirdPartyAuth: initialThirdPartyAuth,
} satisfies Partial<UsersState>;
