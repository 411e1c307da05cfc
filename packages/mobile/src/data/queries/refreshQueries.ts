import type { InvalidateQueryFilters, Query, QueryClient } from '@tanstack/react-query';

/** The first answer is still on its way: nothing would ask for it again. */
const isFirstOnItsWay = ({ state }: Query) => state.data === undefined && state.fetchStatus !== 'idle';

/** What is on screen stays there until the new answer is. An answer on its way may tell what was before. */
export const refreshQueries = (queryClient: QueryClient, filters: InvalidateQueryFilters) => {
  const { predicate = () => true } = filters;
  queryClient.resetQueries({ ...filters, predicate: (query) => isFirstOnItsWay(query) && predicate(query) });
  queryClient.invalidateQueries(filters);
};

/** All that is on screen, but for what is kept for longer, such as the catalogue. */
export const refreshScreen = (queryClient: QueryClient) =>
  refreshQueries(queryClient, { predicate: (query) => query.isStale() });
