import { MutationCache, QueryClient } from '@tanstack/react-query';
import { isRefusal } from '@/data/http/ApiError';
import { refreshScreen } from './refreshQueries';

const REPEATS = 1;

/** Without a network, what the customer asks for fails and says so: browsers would hold it back until there is one. */
const networkMode = 'always';

const isWorthRepeating = (failures: number, error: Error) => !isRefusal(error) && failures < REPEATS;

/** The `meta` of a mutation that changes nothing on screen. */
export const IN_BACKGROUND = { isInBackground: true };

export const queryClient = new QueryClient({
  mutationCache: new MutationCache({
    // It may have succeeded, with only the answer lost, or it was refused because the screen is out of date.
    onError: (_error, _variables, _result, { meta }, { client }) => {
      if (meta !== IN_BACKGROUND) refreshScreen(client);
    },
  }),
  defaultOptions: {
    queries: { retry: isWorthRepeating, networkMode, refetchOnReconnect: true },
    mutations: { networkMode },
  },
});
