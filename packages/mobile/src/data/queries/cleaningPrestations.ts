import { useQuery } from '@tanstack/react-query';
import { getCurrentCountry } from '@tolvik/common/country';
import { cleaningPrestations, type UniverseInZone } from '@/data/endpoints/cleaningPrestations';

const ONE_HOUR = 3_600_000;

/** The cleaning services with the prices of a zone. The key contains the country, because a sign-in can change it. */
export const useFetchCleaningPrestations = (offer: UniverseInZone) => {
  const { data, error } = useQuery({
    queryKey: ['cleaning_prestations', offer, getCurrentCountry()],
    queryFn: async () => (await cleaningPrestations.getAll(offer)).data,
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
  ...offer
}: UniverseInZone & { prestationReference?: string }) => {
  const { data, error } = useQuery({
    queryKey: ['prestation_options', { ...offer, prestationReference }, getCurrentCountry()],
    queryFn: async () => (await cleaningPrestations.getOptions(prestationReference ?? '', offer)).data,
    enabled: Boolean(prestationReference),
  });
  return { cleaningPrestationOptions: data, cleaningPrestationOptionsError: error ?? undefined };
};
