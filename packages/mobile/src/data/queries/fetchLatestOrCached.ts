import type { FetchQueryOptions } from '@tanstack/react-query';
import { createDeadline } from '@/core/http/deadline';
import { queryClient } from './queryClient';

const TIMEOUT_MS = 5000;

/** Fetches the latest data. If that fails or takes too long, returns the cached data, so that the customer can go on. */
export const fetchLatestOrCached = async <Data>(query: FetchQueryOptions<Data>) => {
  const cached = queryClient.getQueryData<Data>(query.queryKey);
  const latest = queryClient.fetchQuery(query);
  return cached === undefined ? latest : createDeadline(TIMEOUT_MS)(latest).catch(() => cached);
};
