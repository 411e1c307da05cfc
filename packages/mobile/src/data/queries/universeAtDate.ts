import { useQuery } from '@tanstack/react-query';
import { formatUniverseDate } from '@tolvik/common/catalogue/universeAtDate';
import { getCurrentCountry } from '@tolvik/common/country';
import { type UniverseAtDate, universes } from '@/data/endpoints/universes';
import type { QueryOptions } from './options';

/** The catalogue of the day when a booking was made. */
export const useGetUniverseAtDate = ({ options, ...past }: UniverseAtDate & { options?: QueryOptions }) =>
  useQuery({
    queryKey: ['universeAtDate', past.reference, formatUniverseDate(past.date), getCurrentCountry()],
    queryFn: () => universes.getAtDate(past),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    ...options,
  });
