import { readList, unwrapData } from '@/data/endpoints/responses';
import type { Action } from './actions';
import type { FetchState } from './fetchState';

export type ListState<Item> = FetchState & { all: Item[] };

export const fetchInitialArrayState = { isLoading: false, isLoaded: false, errors: [], all: [] };

export const onFetchSuccess = <Item, State extends ListState<Item>>(
  state: State,
  { payload }: Required<Action<Item[] | { data: Item[] }>>,
): State => ({ ...state, isLoading: false, isLoaded: true, all: readList(unwrapData(payload)) });
