import type { Action, Dispatch } from '@/data/store/conventions/actions';
import { onSigninSuccess } from './onSigninSuccess';
import { beginAttempt } from './signInAttempts';

type SignIn = {
  send: () => Promise<Response>;
  /** Dispatched together with the arrival of the customer. */
  alongside?: Action;
  onFailure: (error: unknown) => void;
};

/** What all ways to sign in have in common. Only the newest attempt counts. */
export const openSession = async (dispatch: Dispatch, { send, alongside, onFailure }: SignIn) => {
  const { isNewest, isAwaited } = beginAttempt();
  try {
    const response = await send();
    if (isNewest()) await onSigninSuccess(dispatch, response, alongside);
  } catch (error) {
    if (isAwaited()) onFailure(error);
  }
};
