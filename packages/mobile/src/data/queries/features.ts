import { useQuery } from '@tanstack/react-query';
import { features } from '@/data/endpoints/features';
import { type Feature, isFeatureActive } from './featureFlags';

const ONE_HOUR = 3_600_000;

/** The only query that stays cached after a sign-out: the flags are the same for all customers. */
export const FEATURES_QUERY_KEY = ['features'];

export const useGetFeaturesQuery = () => {
  const { data, error, isLoading } = useQuery({
    queryKey: FEATURES_QUERY_KEY,
    queryFn: async () => (await features.get()).data,
    staleTime: ONE_HOUR,
    gcTime: Number.POSITIVE_INFINITY,
  });
  return { features: data, featuresError: error, isLoadingFeatures: isLoading };
};

export const useFeature = (name: Feature) => isFeatureActive(name, useGetFeaturesQuery().features);
