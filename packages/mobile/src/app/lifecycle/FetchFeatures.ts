import { useGetFeaturesQuery } from '@/data/queries/features';

/** Renders nothing. Fetches the feature flags before the first screen sends its own requests. */
export function FetchFeatures() {
  useGetFeaturesQuery();
  return null;
}
