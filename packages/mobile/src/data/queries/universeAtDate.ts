import { useQuery } from '@tanstack/react-query';
import { getCreatedAt } from '@tolvik/common/bookings/createdAt';
import type { Booking } from '@tolvik/common/bookings/types';
import { formatUniverseDate } from '@tolvik/common/catalogue/universeAtDate';
import { getCurrentCountry } from '@tolvik/common/country';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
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

/** The catalogue as it was when the booking was made, because the booking keeps its prices. */
export const useUniverseOfBooking = (booking?: Booking) => {
  const [now] = useState(localDateTime);
  return useGetUniverseAtDate({
    reference: booking?.universe ?? 'cleaning',
    date: getCreatedAt(booking, now),
    options: { enabled: Boolean(booking) },
  });
};
