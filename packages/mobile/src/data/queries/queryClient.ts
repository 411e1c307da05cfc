import { QueryClient } from '@tanstack/react-query';
import { ApiError } from '@/data/http/ApiError';

const SERVER_FAULTS = 500;
const REPEATS = 1;

/** What the marketplace refused, it would refuse again. A fault of its own or of the network may have passed. */
export const isWorthRepeating = (failures: number, error: Error) => {
  const isRefusal = error instanceof ApiError && error.status < SERVER_FAULTS;
  return !isRefusal && failures < REPEATS;
};

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: isWorthRepeating },
    // Without a network, what the customer asks for fails and says so: browsers would hold it back until there is one.
    mutations: { networkMode: 'always' },
  },
});
