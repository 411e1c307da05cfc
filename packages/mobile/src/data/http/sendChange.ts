import { createDeadline } from './deadline';

/** The error is shown only after this check, so it must not take long. */
const CHECK_TIMEOUT_MS = 5000;

/**
 * Sends a change. When the request fails, the server may still have applied it: only the response was lost, or an
 * earlier attempt succeeded. `findOutcome` asks the server. Its result replaces the response; false means that the
 * change was not applied.
 */
export const sendChange = async <Result, Outcome = Result>(
  send: () => Promise<Result>,
  findOutcome: (failure: unknown) => Promise<Outcome | false>,
) => {
  try {
    return await send();
  } catch (failure) {
    const withTimeout = createDeadline(CHECK_TIMEOUT_MS);
    const outcome = await withTimeout(findOutcome(failure)).catch(() => false as const);
    if (outcome === false) throw failure;
    return outcome;
  }
};
