import { useGetFeaturesQuery } from '@/data/queries/features';

/** Draws nothing: asks what the server has switched on, before the first screen asks for what it shows. */
export function FetchFeatures() {
  useGetFeaturesQuery();
  return null;
}
