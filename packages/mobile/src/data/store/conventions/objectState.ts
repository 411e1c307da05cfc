import { readRecord, unwrapData } from '@/data/endpoints/responses';
import type { Action } from './actions';
import type { FetchState } from './fetchState';

export type ObjectState<Value> = FetchState & { current: Partial<Value> };

export const fetchInitialState = { isLoading: false, isLoaded: false, errors: [], current: {} };

export const onFetchSuccess = <Value extends object, State extends ObjectState<Value>>(
  state: State,
  { payload }: Required<Action<Value | { data: Value }>>,
): State => ({ ...state, isLoading: false, isLoaded: true, current: readRecord(unwrapData(payload)) });
