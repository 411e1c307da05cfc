import { createLatestRequest } from '@/core/http/latestRequest';
import type { Dispatch } from '@/data/store/conventions/actions';
import { STOP_WAITING } from '@/data/store/slices/users/actionTypes';

/** The latest attempt can still sign the customer in after they have left the form. */
const attempts = createLatestRequest();
/** The error of an attempt is only shown while the customer is still on the form. */
const attemptsOnForm = createLatestRequest();

export const beginAttempt = () => ({ isLatest: attempts.begin(), isAwaited: attemptsOnForm.begin() });

/** Called when the customer leaves the form: a request without a response must not block the next attempt. */
export const stopWaiting = () => (dispatch: Dispatch) => {
  attemptsOnForm.forget();
  dispatch({ type: STOP_WAITING });
};

/** Called at sign-out: the response to a pending sign-in must not open a new session. */
export const cancelAttempts = () => {
  attempts.forget();
  attemptsOnForm.forget();
};
