import { getRecord } from './responses';

/** The feature flags by name. A newer server could send other values than booleans. */
export type FeatureList = Record<string, unknown>;

export const features = {
  get: () => getRecord<FeatureList>('/features'),
};
