import type { InvalidateQueryFilters, Query, QueryClient } from '@tanstack/react-query';

/** React Query does not restart a first request that is still pending when its query is invalidated. */
const isFirstRequestPending = ({ state }: Query) => state.data === undefined && state.fetchStatus !== 'idle';

/**
 * Refetches the queries, and shows the old data meanwhile. Pending requests are repeated: their responses may be out of
 * date.
 */
export const refreshQueries = (queryClient: QueryClient, filters: InvalidateQueryFilters) => {
  const { predicate = () => true } = filters;
  queryClient.resetQueries({
    ...filters,
    predicate: (query) => isFirstRequestPending(query) && predicate(query),
  });
  queryClient.invalidateQueries(filters);
};

/** Retries the requests on screen that have failed. */
export const retryFailedQueries = (queryClient: QueryClient) =>
  queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });

/**
 * Refetches what is on screen, except data with a longer stale time, such as the catalogue. If a refetch fails, the old
 * data stays and no error is shown, because the customer did not ask for it.
 */
export const refreshActiveQueries = (queryClient: QueryClient) => {
  const activeQueries = queryClient
    .getQueryCache()
    .findAll({ type: 'active', predicate: (query) => query.isStale() });
  for (const query of activeQueries) {
    if (isFirstRequestPending(query)) query.reset();
    query.fetch(undefined, { cancelRefetch: true }).catch(() => {
      if (query.state.data !== undefined) query.setState({ status: 'success', error: null });
    });
  }
};
