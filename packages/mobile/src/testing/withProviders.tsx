import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { NOOP } from '@/core/config/noop';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { ExperimentContext } from '@/integrations/experiments/ExperimentContext';
import { createExperimentClient } from '@/integrations/experiments/experiments';

// Without retries, errors appear at once. The cache would affect the next test, and its timers keep Jest running.
queryClient.setDefaultOptions({ queries: { retry: false } });
afterEach(() => queryClient.clear());

const EXPERIMENTS = {
  experimentClient: createExperimentClient('', { track: NOOP }),
  loginExperimentUser: NOOP,
  logoutExperimentUser: NOOP,
  refetch: NOOP,
};

/** The providers that the app wraps around its screens: `render(<SignIn />, withProviders(store))`. */
export const withProviders = (store = createStore()) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <ExperimentContext value={EXPERIMENTS}>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    </ExperimentContext>
  ),
});
