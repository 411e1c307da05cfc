import { useQuery } from '@tanstack/react-query';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Universe } from '@tolvik/common/catalogue/types';
import { formatUniverseDate } from '@tolvik/common/catalogue/universeAtDate';
import { getCurrentCountry } from '@tolvik/common/country';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { get } from '@/data/http/client';
import { pathSegment } from '@/data/http/url';
import type { QueryOptions } from './options';

type Past = { date: DateTime; reference: UniverseReference };

/** The catalogue that a booking was made from. */
export const getUniverseAtDate = ({ date, reference }: Past) =>
  get<Universe>(`/universes/${pathSegment(reference)}/at/${formatUniverseDate(date)}`);

export const useGetUniverseAtDate = ({ options, ...past }: Past & { options?: QueryOptions }) =>
  useQuery({
    queryKey: ['universeAtDate', past.reference, formatUniverseDate(past.date), getCurrentCountry()],
    queryFn: () => getUniverseAtDate(past),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    ...options,
  });
