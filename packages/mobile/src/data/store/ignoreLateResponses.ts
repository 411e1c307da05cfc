import { isAction, type Middleware } from '@reduxjs/toolkit';
import type { Action, Operation } from './conventions/actions';
import * as config from './slices/config';
import * as universes from './slices/universes';
import { SIGNOUT } from './slices/users/actionTypes';

/** The catalogue and the configuration serve whoever comes next. */
const FOR_EVERYBODY = [universes.FETCH, config.FETCH].flatMap((types) => Object.values(types));

/**
 * An operation may still wait for its answer when its customer signs out. What it brings then must neither
 * bring the customer back nor reach the next person on this phone.
 */
export const ignoreLateResponses: Middleware = ({ dispatch, getState }) => {
  let session = 0;

  const run = (operation: Operation) => {
    const startedIn = session;
    const dispatchInTime = (step: Action | Operation): unknown => {
      if (typeof step === 'function') return step(dispatchInTime as typeof dispatch, getState, undefined);
      const isLate = startedIn !== session && !FOR_EVERYBODY.includes(step.type);
      return isLate ? step : dispatch(step);
    };
    return dispatchInTime(operation);
  };

  return (next) => (step) => {
    if (typeof step === 'function') return run(step as Operation);
    if (isAction(step) && step.type === SIGNOUT) session += 1;
    return next(step);
  };
};
