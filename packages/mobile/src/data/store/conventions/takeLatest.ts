import { createLatestRequest } from '@/data/http/latestRequest';
import type { Action, Operation } from './actions';

/** When the operation is dispatched again, ignores the actions of its earlier runs. */
export const takeLatest = <Args extends unknown[], Result, State = unknown>(
  operation: (...args: Args) => Operation<Result, State>,
) => {
  const runs = createLatestRequest();
  return (...args: Args): Operation<Result, State> =>
    (dispatch, getState, extra) => {
      const isLatest = runs.begin();
      const dispatchIfLatest = (step: Action | Operation<unknown, State>): unknown => {
        if (typeof step === 'function') return step(dispatchIfLatest as typeof dispatch, getState, extra);
        return isLatest() ? dispatch(step) : step;
      };
      return operation(...args)(dispatchIfLatest as typeof dispatch, getState, extra);
    };
};
