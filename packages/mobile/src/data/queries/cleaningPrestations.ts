import { useQuery } from '@tanstack/react-query';
import { getCurrentCountry } from '@tolvik/common/country';
import { cleaningPrestations, type UniverseInZone } from '@/data/endpoints/cleaningPrestations';

const ONE_HOUR = 3_600_000;

/** The cleaning services with the prices of a zone. The key contains the country, because a sign-in can change it. */
export const useFetchCleaningPrestations = (universeInZone: UniverseInZone) => {
  const { data, error } = useQuery({
    queryKey: ['cleaning_prestations', universeInZone, getCurrentCountry()],
    queryFn: async () => (await cleaningPrestations.getAll(universeInZone)).data,
    staleTime: ONE_HOUR,
    gcTime: ONE_HOUR,
  });
  return { cleaningPrestations: data, cleaningPrestationsError: error ?? undefined };
};

export const useGetPrestationDurationsQuery = ({ prestationReference }: { prestationReference?: string }) => {
  const { data, error } = useQuery({
    queryKey: ['prestation_durations', { prestationReference }],
    queryFn: async () => (await cleaningPrestations.getDurations(prestationReference ?? '')).data,
    enabled: Boolean(prestationReference),
  });
  return { prestationDurations: data, prestationDurationsError: error ?? undefined };
};

/** The options that can be added to a cleaning. */
export const useGetCleaningPrestationOptionsQuery = ({
  prestationReference,
  ...universeInZone
}: UniverseInZone & { prestationReference?: string }) => {
  const { data, error } = useQuery({
    queryKey: ['prestation_options', { ...universeInZone, prestationReference }, getCurrentCountry()],
    queryFn: async () =>
      (await cleaningPrestations.getOptions(prestationReference ?? '', universeInZone)).data,
    enabled: Boolean(prestationReference),
  });
  return { cleaningPrestationOptions: data, cleaningPrestationOptionsError: error ?? undefined };
};
