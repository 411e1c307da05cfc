import { getRecord } from './responses';

/** By name: booleans, unless the server is newer than this app. */
export type FeatureList = Record<string, unknown>;

export const features = {
  get: () => getRecord<FeatureList>('/features'),
};
