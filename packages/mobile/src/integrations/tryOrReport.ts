import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/core/http/errors';

/** Calls an outside service. If the call fails, reports the error and returns `undefined` instead of throwing. */
export const tryOrReport = async <Result>(call: () => Result | Promise<Result>) => {
  try {
    return await call();
  } catch (error) {
    errorNotifier.notify(toError(error));
    return undefined;
  }
};
