import { useQuery } from '@tanstack/react-query';
import type {
  CleaningPrestation,
  PrestationDuration,
  PrestationOption,
} from '@tolvik/common/catalogue/types';
import { getCurrentCountry } from '@tolvik/common/country';
import type { Answer } from '@/data/endpoints/answers';
import { get } from '@/data/http/client';
import { pathSegment } from '@/data/http/url';

const ONE_HOUR = 3_600_000;

type OfferInZone = { universeReference: string; zone: number | null };

/** The cleanings on offer, with the prices of a zone. A customer who signs in may live in the other country. */
export const useFetchCleaningPrestations = ({ universeReference, zone }: OfferInZone) => {
  const { data, error } = useQuery({
    queryKey: ['cleaning_prestations', { universeReference, zone }, getCurrentCountry()],
    queryFn: async () =>
      (
        await get<Answer<CleaningPrestation[]>>('/customer/prestations', {
          query: { universe: universeReference, zone, with_user_disabled: false },
        })
      ).data,
    staleTime: ONE_HOUR,
    gcTime: ONE_HOUR,
  });
  return { cleaningPrestations: data, cleaningPrestationsError: error ?? undefined };
};

export const useGetPrestationDurationsQuery = ({ prestationReference }: { prestationReference?: string }) => {
  const { data, error } = useQuery({
    queryKey: ['prestation_durations', { prestationReference }],
    queryFn: async () =>
      (
        await get<Answer<PrestationDuration[]>>(
          `/customer/prestations/${pathSegment(prestationReference ?? '')}/durations`,
        )
      ).data,
    enabled: Boolean(prestationReference),
  });
  return { prestationDurations: data, prestationDurationsError: error ?? undefined };
};

/** What can be added to one cleaning. */
export const useGetCleaningPrestationOptionsQuery = ({
  prestationReference,
  ...offer
}: OfferInZone & { prestationReference?: string }) => {
  const { data, error } = useQuery({
    queryKey: ['prestation_options', { ...offer, prestationReference }, getCurrentCountry()],
    queryFn: async () =>
      (
        await get<Answer<PrestationOption[]>>('/customer/options', {
          query: { universe: offer.universeReference, zone: offer.zone, prestations: [prestationReference] },
        })
      ).data,
    enabled: Boolean(prestationReference),
  });
  return { cleaningPrestationOptions: data, cleaningPrestationOptionsError: error ?? undefined };
};
