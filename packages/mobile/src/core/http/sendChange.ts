import { isRejection } from './ApiError';
import { withTimeout } from './withTimeout';

/** The error is shown only after this check, so it must not take long. */
const CHECK_TIMEOUT_MS = 5000;

/**
 * Sends a change. If the response is lost, the server may still have applied the change. `findOutcome` asks the server,
 * and compares its response with what was sent: another change can have been made meanwhile. Its result replaces the
 * response; false means that the change was not applied.
 */
export const sendChange = async <Result, Outcome = Result>(
  send: () => Promise<Result>,
  findOutcome: (failure: unknown) => Promise<Outcome | false>,
) => {
  try {
    return await send();
  } catch (failure) {
    if (isRejection(failure)) throw failure;
    const outcome = await withTimeout(findOutcome(failure), CHECK_TIMEOUT_MS).catch(() => false as const);
    if (outcome === false) throw failure;
    return outcome;
  }
};
