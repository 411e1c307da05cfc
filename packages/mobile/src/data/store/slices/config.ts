import type { Config } from '@tolvik/common/config';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { unreadableResponse } from '@/core/http/errorTexts';
import { config as endpoint } from '@/data/endpoints/config';
import { type MaybeWrapped, readRecord, unwrapData } from '@/data/endpoints/responses';
import { type Action, actionTypes } from '../conventions/actions';
import { apiCall } from '../conventions/apiCall';
import { exporter } from '../conventions/exporter';
import { type FetchState, onFetchError, onFetchStart } from '../conventions/fetchState';

type ConfigState = FetchState & { current: Partial<Config>; fetchedAt?: DateTime };
export type WithConfig = { config: ConfigState };

export const FETCH = actionTypes('CONFIG_FETCH');

/** Without this check, an empty response would replace the prices by zero. */
const readConfig = (response: MaybeWrapped<Config>) => {
  const config = readRecord(unwrapData(response));
  if (!config.routes) throw unreadableResponse(config);
  return config;
};

export const fetch = () => apiCall(FETCH, endpoint.get, readConfig);

export const initialState: ConfigState = {
  isLoading: false,
  isLoaded: false,
  errors: [],
  current: {},
  fetchedAt: undefined,
};

export const reducer = exporter(initialState, {
  [FETCH.START]: onFetchStart,
  [FETCH.SUCCESS]: (state, { payload }: Required<Action<Config>>) => ({
    ...state,
    isLoading: false,
    isLoaded: true,
    current: payload,
    fetchedAt: localDateTime(),
  }),
  [FETCH.ERROR]: onFetchError,
});

/** Returns the previous configuration during a refetch. */
export const getCurrentConfig = ({ config }: WithConfig) =>
  config.current.routes ? (config.current as Config) : undefined;

export const routesSelector = ({ config }: WithConfig) => config.current.routes;
export const versionSelector = ({ config }: WithConfig) => config.current.customer?.version;
/** The universes that accept no new bookings at the moment, with a notice. The server may omit them. */
export const potentialsCreationSelector = ({ config }: WithConfig) =>
  config.current.customer?.potentials_creation;
export const orderCancellableWithoutFeesHoursSelector = ({ config }: WithConfig) =>
  config.current.customer?.order_cancellable_without_fees_hours ?? 0;
