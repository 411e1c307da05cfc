import { isRejection } from './ApiError';
import { watchSession } from './client';
import { createDeadline } from './deadline';

/** The error is shown only after this check, so it must not take long. */
const CHECK_TIMEOUT_MS = 5000;

type ChangeOptions = {
  /**
   * Also checks the outcome after the server has rejected the change. Only for a state that nothing else leads to, such
   * as a deleted card: an earlier attempt can have reached it.
   */
  checksRejections?: boolean;
};

/**
 * Sends a change. When the request fails without a decision of the server, the change may still have been applied.
 * `findOutcome` asks the server, and compares its response with what was sent: another change can have been made
 * meanwhile. Its result replaces the response; false means that the change was not applied.
 */
export const sendChange = async <Result, Outcome = Result>(
  send: () => Promise<Result>,
  findOutcome: (failure: unknown) => Promise<Outcome | false>,
  { checksRejections = false }: ChangeOptions = {},
) => {
  const isSameSession = watchSession();
  try {
    return await send();
  } catch (failure) {
    const isDecided = isRejection(failure) && !checksRejections;
    if (isDecided || !isSameSession()) throw failure;
    const withTimeout = createDeadline(CHECK_TIMEOUT_MS);
    const outcome = await withTimeout(findOutcome(failure)).catch(() => false as const);
    if (outcome === false || !isSameSession()) throw failure;
    return outcome;
  }
};
