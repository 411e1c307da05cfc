import { FEATURES_QUERY_KEY } from './features';
import { clearDrafts } from './messageDrafts';
import { queryClient } from './queryClient';

/** Clears the cache except for the feature flags. `reset` also clears the data of screens that are still mounted. */
export const clearCustomerQueries = () => {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    if (query.queryKey[0] === FEATURES_QUERY_KEY[0]) continue;
    query.reset();
    cache.remove(query);
  }
  const changes = queryClient.getMutationCache();
  // The outcome of a change that is still being sent is not for the next customer.
  for (const change of changes.getAll())
    change.setOptions({ ...change.options, onSuccess: undefined, onError: undefined, onSettled: undefined });
  changes.clear();
  clearDrafts();
};
