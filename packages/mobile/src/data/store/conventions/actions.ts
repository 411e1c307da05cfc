import type { ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';

export type Action<Payload = unknown> = { type: string; payload?: Payload };
export type Dispatch<State = unknown> = ThunkDispatch<State, unknown, Action>;
/** A function that can be dispatched. It gets `dispatch` and `getState`. */
export type Thunk<Result = unknown, State = unknown> = ThunkAction<Result, State, unknown, Action>;

export const createAction = <Payload>(type: string, payload?: Payload) => ({ type, payload });

export type ActionTypes = { START: string; SUCCESS: string; ERROR: string };

export const actionTypes = (name: string): ActionTypes => ({
  START: `${name}_START`,
  SUCCESS: `${name}_SUCCESS`,
  ERROR: `${name}_ERROR`,
});
