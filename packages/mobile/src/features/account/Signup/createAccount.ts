import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { OAuthCredentials } from '@/data/endpoints/user';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';
import type { NewUser } from './signupForm';

export type Outcome =
  | { name: 'signedIn' }
  | { name: 'emailTaken' }
  | { name: 'cancelled' }
  | { name: 'failed'; errors: ErrorTexts };

type AccountCreation = {
  newUser: NewUser;
  /** The social login to create the account with. Such an account has no password. */
  login?: OAuthCredentials;
  /** False once the customer has left the form. */
  isAwaited: () => boolean;
};

const completeSocialAccount = (login: OAuthCredentials, { password: _, address, ...person }: NewUser) =>
  actions.users.oauthConnect(false)(login, { ...person, ...address });

/** Creates the account, unless the email address already has one or can't be checked. */
export const createAccount =
  ({ newUser, login, isAwaited }: AccountCreation): Thunk<Promise<Outcome>, RootState> =>
  async (dispatch, getState) => {
    dispatch(actions.newUser.set(newUser));
    await dispatch(actions.newUser.checkEmailTaken(newUser));
    const { emailTaken } = getState().newUser;
    if (!isAwaited()) return { name: 'cancelled' };
    if (emailTaken.result) return { name: 'emailTaken' };
    if (!emailTaken.isLoaded) return { name: 'failed', errors: emailTaken.errors };

    await dispatch(login ? completeSocialAccount(login, newUser) : actions.users.signup());
    const { isSignedIn, errors, thirdPartyAuth } = getState().users;
    return isSignedIn
      ? { name: 'signedIn' }
      : { name: 'failed', errors: login ? thirdPartyAuth.errors : errors };
  };
