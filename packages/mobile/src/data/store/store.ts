/*
 * Combines six slices into the app's Redux store and exports it with typed hooks. An action passes
 * ignoreLateResponses, then the default middleware, and then rootReducer, which clears customer
 * data at a sign-out before the slices handle the action. Error reports get the state through
 * removeSecrets.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { type TypedUseSelectorHook, useDispatch, useSelector } from 'react-redux';
import { errorReports } from '@/integrations/errorReports/errorReports';
import type { Action, Dispatch } from './conventions/actions';
import { ignoreLateResponses } from './ignoreLateResponses';
import { removeSecrets } from './removeSecrets';
import * as basket from './slices/basket/reducer';
import * as config from './slices/config';
import * as newUser from './slices/newUser';
import * as proAccounts from './slices/proAccounts';
import * as universes from './slices/universes';
import { SIGNOUT } from './slices/users/actionTypes';
import * as users from './slices/users/reducer';

const slices = combineReducers({
  users: users.reducer,
  universes: universes.reducer,
  config: config.reducer,
  newUser: newUser.reducer,
  basket: basket.reducer,
  proAccounts: proAccounts.reducer,
});

export type RootState = ReturnType<typeof slices>;

/** A sign-out resets all slices that contain the customer's data. The `users` slice resets itself. */
const rootReducer = (state: RootState | undefined, action: Action) => {
  // The state is undefined on the first call, when each slice supplies its initial value.
  if (action.type !== SIGNOUT || !state) return slices(state, action);
  const { universes, users: customer, config } = state;
  // The slices left out arrive as undefined, so `basket`, `newUser` and `proAccounts` start again
  // from their initial state. A new slice is cleared too unless it is listed here.
  return slices({ universes, users: customer, config } as RootState, action);
};

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // Prepended, so that it sees an action before the default middleware, including thunks.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).prepend(ignoreLateResponses),
    devTools: __DEV__,
    // The default enhancers apply the middleware, so they have to stay in the list.
    enhancers: (defaults) => defaults().concat(errorReports.reportState(removeSecrets)),
  });

export const store = createStore();

export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;
export const useAppDispatch = () => useDispatch<Dispatch<RootState>>();
