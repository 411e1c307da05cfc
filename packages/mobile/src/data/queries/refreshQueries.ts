import type { InvalidateQueryFilters, Query, QueryClient } from '@tanstack/react-query';

/** The first answer is still on its way: nothing would ask for it again. */
const isFirstOnItsWay = ({ state }: Query) => state.data === undefined && state.fetchStatus !== 'idle';

/** What is on screen stays there until the new answer is. An answer on its way may tell what was before. */
export const refreshQueries = (queryClient: QueryClient, filters: InvalidateQueryFilters) => {
  const { predicate = () => true } = filters;
  queryClient.resetQueries({ ...filters, predicate: (query) => isFirstOnItsWay(query) && predicate(query) });
  queryClient.invalidateQueries(filters);
};

/**
 * Refetches what is on screen, except data with a longer stale time, such as the catalogue. The customer did not ask for
 * it: if it fails, the old data stays, and no error is shown.
 */
export const refreshScreen = (queryClient: QueryClient) => {
  const shown = queryClient
    .getQueryCache()
    .findAll({ type: 'active', predicate: (query) => query.isStale() });
  for (const query of shown) {
    if (isFirstOnItsWay(query)) query.reset();
    query.fetch(undefined, { cancelRefetch: true }).catch(() => {
      if (query.state.data !== undefined) query.setState({ status: 'success', error: null });
    });
  }
};
