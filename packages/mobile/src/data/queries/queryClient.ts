import { MutationCache, QueryClient, type QueryFilters } from '@tanstack/react-query';
import type { TextName } from '@tolvik/common/texts/TextKey';
import { isClientError } from '@/core/http/ApiError';

const MAX_RETRIES = 1;

/**
 * Without a network, requests fail at once with an error. By default, React Query would pause them until the browser is
 * online.
 */
const networkMode = 'always';

const shouldRetry = (failures: number, error: Error) => !isClientError(error) && failures < MAX_RETRIES;

/** What a mutation changes. The text with this name tells the customer that it has failed. */
export type ChangeName = TextName<'alerts.failed_change'>;

declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: { change?: ChangeName; isInBackground?: boolean };
  }
}

/** `meta` of mutations that change nothing on screen: no refetch and no message when they fail. */
export const IN_BACKGROUND = { isInBackground: true };

export const queryClient = new QueryClient({
  mutationCache: new MutationCache({
    // The server may have applied the change and only the response was lost, or the screen was out of date.
    onError: (_error, _variables, _result, { meta }) => {
      if (!meta?.isInBackground) refetchInBackground();
    },
  }),
  defaultOptions: {
    // `refetchOnReconnect` only works in browsers. Phones refetch when the customer returns to the app.
    queries: { retry: shouldRetry, networkMode, refetchOnReconnect: true },
    mutations: { networkMode },
  },
});

/** True if data could not be loaded, false if a change has failed. */
export const isQueryError = (error: unknown) =>
  error instanceof Error &&
  queryClient
    .getQueryCache()
    .getAll()
    .some(({ state }) => state.error === error);

/** What is on screen, except data with a longer stale time, such as the catalogue. */
const STALE_ON_SCREEN: QueryFilters = { type: 'active', predicate: (query) => query.isStale() };

/**
 * Refetches queries that may be out of date: at once if they are on screen, otherwise when they are next shown. The old
 * data stays visible meanwhile. If the refetch fails, it stays too and no error is shown, because the customer did not
 * ask for it.
 */
export const refetchInBackground = (filters = STALE_ON_SCREEN) => {
  for (const query of queryClient.getQueryCache().findAll(filters)) {
    query.invalidate();
    if (!query.isActive()) continue;
    query.fetch(undefined, { cancelRefetch: true }).catch(() => {
      if (query.state.data !== undefined) query.setState({ status: 'success', error: null });
    });
  }
};
