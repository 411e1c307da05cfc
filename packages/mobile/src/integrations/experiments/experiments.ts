import { Experiment } from '@amplitude/experiment-react-native-client';

type ExperimentUser = {
  device_id: string;
  user_id?: string;
  user_properties: { country_code: string };
};
export type ExperimentVariant = { value?: string };
export type ExperimentClient = {
  fetch: (user: ExperimentUser) => Promise<unknown>;
  /** Without a user, the SDK would forget the one of `fetch`, and decide no variants on the phone. */
  start: (user: ExperimentUser) => Promise<void>;
  /** Deletes the cached variants. */
  clear: () => void;
  variant: (key: string) => ExperimentVariant;
};
type ExposureTracker = { track: (exposure: Record<string, unknown>) => void };

export const createExperimentClient = (
  deploymentKey: string,
  exposureTracker: ExposureTracker,
): ExperimentClient =>
  Experiment.initialize(deploymentKey, { exposureTrackingProvider: exposureTracker, fetchOnStart: false });
