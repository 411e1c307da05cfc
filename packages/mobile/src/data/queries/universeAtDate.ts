/*
 * Loads the catalogue for the date of a booking, and keeps it while the app runs: it does not
 * become stale or get removed when unused.
 */
import { useQuery } from '@tanstack/react-query';
import { getCreatedAt } from '@tolvik/common/bookings/createdAt';
import type { Booking } from '@tolvik/common/bookings/types';
import { formatUniverseDate } from '@tolvik/common/catalogue/universeAtDate';
import { getCurrentCountry } from '@tolvik/common/country';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import { universes } from '@/data/endpoints/universes';

/** The catalogue as it was when the booking was made, because the booking keeps its prices. */
export const useUniverseOfBooking = (booking?: Booking) => {
  // Set once, so the date passed to `getCreatedAt` stays the same between renders.
  const [now] = useState(localDateTime);
  // Also covers a booking without a universe. With no booking, the query is disabled and this only
  // completes the key.
  const reference = booking?.universe ?? 'cleaning';
  const date = getCreatedAt(booking, now);
  return useQuery({
    queryKey: ['universeAtDate', reference, formatUniverseDate(date), getCurrentCountry()],
    queryFn: () => universes.getAtDate({ reference, date }),
    enabled: Boolean(booking),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  });
};
