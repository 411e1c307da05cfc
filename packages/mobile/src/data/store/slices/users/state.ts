import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { User } from '@/data/session/user';
import { initialThirdPartyAuth, type ThirdPartyAuth } from './thirdPartyAuth';

export type UsersState = {
  /** Empty if no customer is signed in. */
  current: Partial<User>;
  isSignedIn: boolean;
  /** Whether the launch has finished restoring the last session, with or without success. */
  isReady: boolean;
  isLoading: boolean;
  isUpdating: boolean;
  isUpdated: boolean;
  errors: ErrorTexts;
  passwordReset: boolean;
  message: string;
  /** The cookie that signs the customer in on our web site. */
  sessionHash?: string;
  thirdPartyAuth: ThirdPartyAuth;
  /** The request to delete the account. */
  deletion: { isLoading: boolean; isSuccess: boolean; errors: ErrorTexts };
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
  deletion: { isLoading: false, isSuccess: false, errors: [] },
};

/** Reset at sign-out, so that the next customer on this phone does not see this data. */
export const signedOut = {
  isSignedIn: false,
  current: {},
  sessionHash: undefined,
  thirdPartyAuth: initialThirdPartyAuth,
} satisfies Partial<UsersState>;
