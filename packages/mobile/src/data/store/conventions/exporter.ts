import type { Action } from './actions';

/** Each handler names the action that it expects. */
export type Handlers<State> = Record<string, (state: State, action: never) => State>;

/** Makes a slice's reducer out of its first state and one handler for each action type. */
export const exporter =
  <State>(initialState: State, handlers: Handlers<State>) =>
  (state: State = initialState, action?: Action): State => {
    if (!action || !Object.hasOwn(handlers, action.type)) return state;
    return handlers[action.type]?.(state, action as never) ?? state;
  };
