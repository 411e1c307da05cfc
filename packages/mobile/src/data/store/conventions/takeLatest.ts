import { createLatestRequest } from '@/core/http/latestRequest';
import type { Thunk } from './actions';
import { filterDispatch } from './filterDispatch';

/** When the thunk is dispatched again, ignores the actions of its earlier runs. */
export const takeLatest = <Args extends unknown[], Result, State = unknown>(
  createThunk: (...args: Args) => Thunk<Result, State>,
) => {
  const runs = createLatestRequest();
  return (...args: Args): Thunk<Result, State> =>
    (dispatch, getState, extra) => {
      const isLatest = runs.begin();
      return createThunk(...args)(filterDispatch(dispatch, getState, isLatest), getState, extra);
    };
};
