import { createContext, use } from 'react';
import { NOOP } from '@/core/config/noop';
import type { ExperimentClient } from '@/integrations/experiments/experiments';

type Experiments = {
  experimentClient?: ExperimentClient;
  loginExperimentUser: (userId: string, countryCode: string) => void;
  logoutExperimentUser: () => void;
  /** Fetches the current variants. Screens use them from their next render on. */
  refetch: () => void;
};

export const ExperimentContext = createContext<Experiments>({
  loginExperimentUser: NOOP,
  logoutExperimentUser: NOOP,
  refetch: NOOP,
});

export const useExperiment = () => use(ExperimentContext);
