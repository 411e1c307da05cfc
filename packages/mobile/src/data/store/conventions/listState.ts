import type { ErrorTexts } from '@/data/http/ApiError';
import type { Action } from './actions';
import { readList } from './answer';
import type { ApiErrorPayload } from './apiCall';

export type ListState<Item> = { isLoading: boolean; isLoaded: boolean; errors: ErrorTexts; all: Item[] };

export const fetchInitialArrayState = { isLoading: false, isLoaded: false, errors: [], all: [] };

export const onFetchStart = <State extends ListState<unknown>>(state: State): State => ({
  ...state,
  isLoading: true,
  isLoaded: false,
  errors: [],
});

export const onFetchSuccess = <Item, State extends ListState<Item>>(
  state: State,
  { payload }: Required<Action<Item[] | { data: Item[] }>>,
): State => ({ ...state, isLoading: false, isLoaded: true, all: readList(payload) });

/** The last list stays, so that a screen can show it beside the error. */
export const onFetchError = <State extends ListState<unknown>>(
  state: State,
  { payload }: Required<Action<ApiErrorPayload>>,
): State => ({ ...state, isLoading: false, errors: payload.errors });
