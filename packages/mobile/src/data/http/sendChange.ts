import { createDeadline } from './deadline';

/** The customer waits for the error meanwhile. */
const PATIENCE_MS = 5000;

/**
 * Sends a change. If that fails, the marketplace may have made it all the same: the connection broke before the answer,
 * or an earlier try got through. `findOutcome` asks for what tells so, and gives it in place of the answer.
 */
export const sendChange = async <Answer, Outcome = Answer>(
  send: () => Promise<Answer>,
  findOutcome: (failure: unknown) => Promise<Outcome | false>,
) => {
  try {
    return await send();
  } catch (failure) {
    const inTime = createDeadline(PATIENCE_MS);
    const outcome = await inTime(findOutcome(failure)).catch(() => false as const);
    if (outcome === false) throw failure;
    return outcome;
  }
};
