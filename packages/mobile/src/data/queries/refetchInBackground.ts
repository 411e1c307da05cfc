import type { Query, QueryClient, QueryFilters } from '@tanstack/react-query';

/** What is on screen, except data with a longer stale time, such as the catalogue. */
const STALE_ON_SCREEN: QueryFilters = { type: 'active', predicate: (query) => query.isStale() };

const isFirstRequestPending = ({ state }: Query) => state.data === undefined && state.fetchStatus !== 'idle';

/**
 * Refetches queries that may be out of date: at once if they are on screen, otherwise when they are next shown. The old
 * data stays visible meanwhile. If the refetch fails, it stays too and no error is shown, because the customer did not
 * ask for it. Pending requests are repeated, because their responses may also be out of date.
 *
 * The client is a parameter because its own settings use this function.
 */
export const refetchInBackground = (queryClient: QueryClient, filters = STALE_ON_SCREEN) => {
  for (const query of queryClient.getQueryCache().findAll(filters)) {
    // React Query does not restart a first request that is still pending.
    if (isFirstRequestPending(query)) query.reset();
    query.invalidate();
    if (!query.isActive()) continue;
    query.fetch(undefined, { cancelRefetch: true }).catch(() => {
      if (query.state.data !== undefined) query.setState({ status: 'success', error: null });
    });
  }
};
