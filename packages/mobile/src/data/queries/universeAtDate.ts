import { useQuery } from '@tanstack/react-query';
import { formatUniverseDate } from '@tolvik/common/catalogue/universeAtDate';
import { getCurrentCountry } from '@tolvik/common/country';
import { type UniverseAtDate, universes } from '@/data/endpoints/universes';
import type { QueryOptions } from './options';

/** The catalogue of the day when a booking was made. */
export const useGetUniverseAtDate = ({ options, ...universe }: UniverseAtDate & { options?: QueryOptions }) =>
  useQuery({
    queryKey: ['universeAtDate', universe.reference, formatUniverseDate(universe.date), getCurrentCountry()],
    queryFn: () => universes.getAtDate(universe),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    ...options,
  });
