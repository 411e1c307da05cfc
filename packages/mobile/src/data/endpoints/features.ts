import { get } from '@/data/http/client';
import type { Answer } from './answers';

/** By name: booleans, unless the server is newer than this app. */
export type FeatureList = Record<string, unknown>;

export const features = {
  get: () => get<Answer<FeatureList>>('/features'),
};
