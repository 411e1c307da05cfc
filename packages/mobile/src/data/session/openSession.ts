import type { OpenedSession } from '@/core/http/client';
import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { onSigninSuccess } from './onSigninSuccess';
import { beginAttempt } from './signInAttempts';

type SignIn = {
  send: () => Promise<OpenedSession>;
  extraAction?: Action;
  onFailure: (error: unknown) => void;
};

/** Shared by all kinds of sign-in. Ignores the responses to all attempts but the latest. */
export const openSession = async (dispatch: Dispatch, { send, extraAction, onFailure }: SignIn) => {
  const { isLatest, isAwaited } = beginAttempt();
  try {
    await onSigninSuccess(dispatch, await send(), { extraAction, isLatest });
  } catch (error) {
    if (isAwaited()) onFailure(error);
  }
};
