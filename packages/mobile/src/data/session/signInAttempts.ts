import type { Dispatch } from '@/data/store/conventions/actions';
import { STOP_WAITING } from '@/data/store/slices/users/actionTypes';

let newest: symbol | undefined;
let awaited: symbol | undefined;

/**
 * The newest attempt may still sign the customer in after they have left its form. Its failure, though, only
 * concerns whoever waits there.
 */
export const beginAttempt = () => {
  const attempt = Symbol('sign-in');
  newest = attempt;
  awaited = attempt;
  return { isNewest: () => newest === attempt, isAwaited: () => awaited === attempt };
};

/** For whoever leaves a form: a request that is never answered must not keep them from trying again. */
export const stopWaiting = () => (dispatch: Dispatch) => {
  awaited = undefined;
  dispatch({ type: STOP_WAITING });
};

/** After a sign-out, nobody comes in by an answer that was still on its way. */
export const dropAttempts = () => {
  newest = undefined;
  awaited = undefined;
};
