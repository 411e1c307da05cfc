import { createContext, use } from 'react';
import { NOOP } from '@/data/config/noop';
import type { ExperimentClient } from '@/integrations/experiments/experiments';

type Experiments = {
  experimentClient?: ExperimentClient;
  loginExperimentUser: (userId: string, countryCode: string) => void;
  logoutExperimentUser: () => void;
  /** Asks for the current variants; screens find them at their next render. */
  refetch: () => void;
};

export const ExperimentContext = createContext<Experiments>({
  loginExperimentUser: NOOP,
  logoutExperimentUser: NOOP,
  refetch: NOOP,
});

export const useExperiment = () => use(ExperimentContext);
