import { FEATURES_QUERY_KEY } from './features';
import { clearDrafts } from './messageDrafts';
import { queryClient } from './queryClient';

/** Empties the cache of all but the feature switches, also under the screens that are still open. */
export const clearCustomerQueries = () => {
  const answers = queryClient.getQueryCache();
  for (const query of answers.getAll()) {
    if (query.queryKey[0] === FEATURES_QUERY_KEY[0]) continue;
    query.reset();
    answers.remove(query);
  }
  queryClient.getMutationCache().clear();
  clearDrafts();
};
