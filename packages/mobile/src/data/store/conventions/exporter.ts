import type { Action } from './actions';

/** The payload type differs for each action, so each handler declares its own. */
export type Handlers<State> = Record<string, (state: State, action: never) => State>;

/** Creates the reducer of a slice from its initial state and one handler per action type. */
export const exporter =
  <State>(initialState: State, handlers: Handlers<State>) =>
  (state: State = initialState, action?: Action): State =>
    (action && handlers[action.type]?.(state, action as never)) ?? state;
