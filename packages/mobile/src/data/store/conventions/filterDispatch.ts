import type { Action, Dispatch, Thunk } from './actions';

/** A `dispatch` that ignores the actions for which `isAccepted` returns false, including those of nested thunks. */
export const filterDispatch = <State>(
  dispatch: Dispatch<State>,
  getState: () => State,
  isAccepted: (action: Action) => boolean,
) => {
  const filtered = (action: Action | Thunk<unknown, State>): unknown => {
    if (typeof action === 'function') return action(filtered as Dispatch<State>, getState, undefined);
    return isAccepted(action) ? dispatch(action) : action;
  };
  return filtered as Dispatch<State>;
};
