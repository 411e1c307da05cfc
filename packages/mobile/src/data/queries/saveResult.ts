import type { QueryKey, Updater } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/**
 * Writes the result of a change into the cache. A request that started before the change may still be pending, and its
 * response would bring the old data back: it is ignored, and sent again.
 */
export const saveResult = <Data>(queryKey: QueryKey, result: Updater<Data | undefined, Data | undefined>) => {
  const query = { queryKey, exact: true };
  const isOutdatedRequestPending = queryClient.isFetching(query) > 0;
  queryClient.cancelQueries(query);
  queryClient.setQueryData<Data>(queryKey, result);
  if (isOutdatedRequestPending) queryClient.invalidateQueries(query);
};
