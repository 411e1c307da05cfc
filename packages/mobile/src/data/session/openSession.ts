import type { OpenedSession } from '@/data/http/client';
import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { onSigninSuccess } from './onSigninSuccess';
import { beginAttempt } from './signInAttempts';

type SignIn = {
  send: () => Promise<OpenedSession>;
  alongside?: Action;
  onFailure: (error: unknown) => void;
};

/** What all ways to sign in have in common. Only the newest attempt counts. */
export const openSession = async (dispatch: Dispatch, { send, alongside, onFailure }: SignIn) => {
  const { isNewest, isAwaited } = beginAttempt();
  try {
    await onSigninSuccess(dispatch, await send(), { alongside, isNewest });
  } catch (error) {
    if (isAwaited()) onFailure(error);
  }
};
