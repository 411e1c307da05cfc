import type { Action, Operation } from './actions';

/** Answers can overtake each other: once an operation is asked for again, its earlier runs say no more. */
export const newestOnly = <Args extends unknown[], Result, State = unknown>(
  operation: (...args: Args) => Operation<Result, State>,
) => {
  let newest: symbol | undefined;
  return (...args: Args): Operation<Result, State> =>
    (dispatch, getState, extra) => {
      const run = Symbol('run');
      newest = run;
      const speak = (step: Action | Operation<unknown, State>): unknown => {
        if (typeof step === 'function') return step(speak as typeof dispatch, getState, extra);
        return run === newest ? dispatch(step) : step;
      };
      return operation(...args)(speak as typeof dispatch, getState, extra);
    };
};
