import { isAction, type Middleware } from '@reduxjs/toolkit';
import type { Action, Thunk } from './conventions/actions';
import { filterDispatch } from './conventions/filterDispatch';
import * as config from './slices/config';
import * as universes from './slices/universes';
import { SIGNOUT } from './slices/users/actionTypes';

/** The catalogue and the configuration do not depend on the customer. */
const SHARED_ACTIONS = [universes.FETCH, config.FETCH].flatMap((types) => Object.values(types));

/**
 * A request can still be pending when the customer signs out. Its response must neither sign them in again nor be shown
 * to the next customer on this phone.
 */
export const ignoreLateResponses: Middleware = ({ dispatch, getState }) => {
  let session = 0;

  const run = (thunk: Thunk) => {
    const initialSession = session;
    const isAccepted = ({ type }: Action) => session === initialSession || SHARED_ACTIONS.includes(type);
    return thunk(filterDispatch(dispatch, getState, isAccepted), getState, undefined);
  };

  return (next) => (action) => {
    if (typeof action === 'function') return run(action as Thunk);
    if (isAction(action) && action.type === SIGNOUT) session += 1;
    return next(action);
  };
};
