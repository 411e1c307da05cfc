import { createLatestRequest } from '@/data/http/latestRequest';
import type { Dispatch } from '@/data/store/conventions/actions';
import { STOP_WAITING } from '@/data/store/slices/users/actionTypes';

/** The latest attempt can still sign the customer in after they have left the form. */
const attempts = createLatestRequest();
/** Its error is only shown while they are still on the form. */
const awaited = createLatestRequest();

export const beginAttempt = () => ({ isNewest: attempts.begin(), isAwaited: awaited.begin() });

/** For whoever leaves a form: a request that is never answered must not keep them from trying again. */
export const stopWaiting = () => (dispatch: Dispatch) => {
  awaited.forget();
  dispatch({ type: STOP_WAITING });
};

/** After a sign-out, an answer that was still on its way signs nobody in. */
export const cancelAttempts = () => {
  attempts.forget();
  awaited.forget();
};
