import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { NOOP } from '@/data/config/noop';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { ExperimentContext } from '@/integrations/experiments/ExperimentContext';
import { createExperimentClient } from '@/integrations/experiments/experiments';

// A failure shows at once. An answer that is kept would reach the next test, and hold Jest back at the end.
queryClient.setDefaultOptions({ queries: { retry: false } });
afterEach(() => queryClient.clear());

const EXPERIMENTS = {
  experimentClient: createExperimentClient('', { track: NOOP }),
  loginExperimentUser: NOOP,
  logoutExperimentUser: NOOP,
  refetch: NOOP,
};

/** What the app gives to all its screens: `render(<SignIn />, withProviders(store))`. */
export const withProviders = (store = createStore()) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <ExperimentContext value={EXPERIMENTS}>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    </ExperimentContext>
  ),
});
