import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/data/http/errors';

/** Tells an outside service something, or asks it. A failure is reported, gives no answer and stops nothing. */
export const tryOrReport = async <Answer>(step: () => Answer | Promise<Answer>) => {
  try {
    return await step();
  } catch (error) {
    errorNotifier.notify(toError(error));
    return undefined;
  }
};
