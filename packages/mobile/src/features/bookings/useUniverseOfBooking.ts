import { getCreatedAt } from '@tolvik/common/bookings/createdAt';
import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import { useGetUniverseAtDate } from '@/data/queries/universeAtDate';

/** The catalogue as it was when the booking was made, because the booking keeps its prices. */
export const useUniverseOfBooking = (booking?: Booking) => {
  const [now] = useState(localDateTime);
  return useGetUniverseAtDate({
    reference: booking?.universe ?? 'cleaning',
    date: getCreatedAt(booking, now),
    options: { enabled: Boolean(booking) },
  });
};
