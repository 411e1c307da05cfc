import { createLatestRequest } from '@/data/http/latestRequest';
import type { Action, Thunk } from './actions';

/** When the thunk is dispatched again, ignores the actions of its earlier runs. */
export const takeLatest = <Args extends unknown[], Result, State = unknown>(
  createThunk: (...args: Args) => Thunk<Result, State>,
) => {
  const runs = createLatestRequest();
  return (...args: Args): Thunk<Result, State> =>
    (dispatch, getState, extra) => {
      const isLatest = runs.begin();
      const dispatchIfLatest = (action: Action | Thunk<unknown, State>): unknown => {
        if (typeof action === 'function') return action(dispatchIfLatest as typeof dispatch, getState, extra);
        return isLatest() ? dispatch(action) : action;
      };
      return createThunk(...args)(dispatchIfLatest as typeof dispatch, getState, extra);
    };
};
