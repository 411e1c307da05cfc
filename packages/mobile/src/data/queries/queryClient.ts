import { MutationCache, QueryClient } from '@tanstack/react-query';
import { isRefusal } from '@/data/http/ApiError';
import { refreshScreen } from './refreshQueries';

const REPEATS = 1;

/** Without a network, what the customer asks for fails and says so: browsers would hold it back until there is one. */
const networkMode = 'always';

const isWorthRepeating = (failures: number, error: Error) => !isRefusal(error) && failures < REPEATS;

/** `meta` of mutations that change nothing on screen: no refresh when they fail. */
export const IN_BACKGROUND = { isInBackground: true };

export const queryClient = new QueryClient({
  mutationCache: new MutationCache({
    // The server may have applied the change and only the response was lost, or the screen was out of date.
    onError: (_error, _variables, _result, { meta }, { client }) => {
      if (meta !== IN_BACKGROUND) refreshScreen(client);
    },
  }),
  defaultOptions: {
    queries: { retry: isWorthRepeating, networkMode, refetchOnReconnect: true },
    mutations: { networkMode },
  },
});
