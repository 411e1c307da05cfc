/*
 * Loads cleaning services, their durations and their options, and caches them with React Query.
 * Each request is described once by a query builder, which both a hook and a prefetch function
 * use. They therefore share the same key, so data prefetched on one step is found in the cache by
 * the hook on the next. Services stay fresh for an hour, so mounting the hook again within that
 * time sends no new request.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { getCurrentCountry } from '@tolvik/common/country';
import { cleaningPrestations, type UniverseInZone } from '@/data/endpoints/cleaningPrestations';
import { queryClient } from './queryClient';

type PrestationInZone = UniverseInZone & { prestationReference?: string };

const ONE_HOUR = 3_600_000;

/** The key contains the country, because a sign-in can change it. */
const prestationsQuery = (universeInZone: UniverseInZone) =>
  queryOptions({
    queryKey: ['cleaning_prestations', universeInZone, getCurrentCountry()],
    queryFn: async () => (await cleaningPrestations.getAll(universeInZone)).data,
    staleTime: ONE_HOUR,
    gcTime: ONE_HOUR,
  });

/**
 * Durations are cached by service alone, so a change of zone reuses them.
 */
const durationsQuery = ({ prestationReference }: Pick<PrestationInZone, 'prestationReference'>) =>
  queryOptions({
    queryKey: ['prestation_durations', { prestationReference }],
    // The fallback satisfies the types: `enabled` keeps the hook from fetching until a service is
    // chosen.
    queryFn: async () => (await cleaningPrestations.getDurations(prestationReference ?? '')).data,
    enabled: Boolean(prestationReference),
  });

/**
 * The service is split off because the endpoint takes it apart from the universe and zone, but the
 * key needs all of them: prices differ between zones.
 */
const optionsQuery = ({ prestationReference, ...universeInZone }: PrestationInZone) =>
  queryOptions({
    queryKey: ['prestation_options', { ...universeInZone, prestationReference }, getCurrentCountry()],
    queryFn: async () =>
      (await cleaningPrestations.getOptions(prestationReference ?? '', universeInZone)).data,
    enabled: Boolean(prestationReference),
  });

/** The cleaning services with the prices of a zone. */
export const useFetchCleaningPrestations = (universeInZone: UniverseInZone) => {
  const { data, error, isLoading } = useQuery(prestationsQuery(universeInZone));
  return { cleaningPrestations: data, cleaningPrestationsError: error ?? undefined, isLoading };
};

/**
 * Without a service the query is disabled: the durations are undefined and `isLoading` is false,
 * so missing data doesn't mean that a request is running.
 */
export const useGetPrestationDurationsQuery = (prestation: Pick<PrestationInZone, 'prestationReference'>) => {
  const { data, error, isLoading } = useQuery(durationsQuery(prestation));
  return { prestationDurations: data, prestationDurationsError: error ?? undefined, isLoading };
};

/** The options that can be added to a cleaning. */
export const useGetCleaningPrestationOptionsQuery = (prestation: PrestationInZone) => {
  const { data, error, isLoading } = useQuery(optionsQuery(prestation));
  return { cleaningPrestationOptions: data, cleaningPrestationOptionsError: error ?? undefined, isLoading };
};

// Call these on the step before. If the request fails, the step that needs the data sends it again.

export const prefetchCleaningPrestations = (universeInZone: UniverseInZone) =>
  queryClient.prefetchQuery(prestationsQuery(universeInZone));

export const prefetchDurationsAndOptions = (prestation: PrestationInZone) => {
  // Neither call is awaited, so both requests run at the same time. `prefetchQuery` doesn't
  // reject, so a failure needs no handling here.
  queryClient.prefetchQuery(durationsQuery(prestation));
  queryClient.prefetchQuery(optionsQuery(prestation));
};
