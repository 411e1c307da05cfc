import { QueryClient } from '@tanstack/react-query';
import { isRefusal } from '@/data/http/ApiError';

const REPEATS = 1;

/** Without a network, what the customer asks for fails and says so: browsers would hold it back until there is one. */
const networkMode = 'always';

const isWorthRepeating = (failures: number, error: Error) => !isRefusal(error) && failures < REPEATS;

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: isWorthRepeating, networkMode, refetchOnReconnect: true },
    mutations: { networkMode },
  },
});
