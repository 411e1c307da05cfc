import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { useState } from 'react';

/** Keeps the last loaded booking and catalogue during a refetch. */
export const useLastLoaded = (booking?: Booking, universe?: Universe) => {
  const [last, setLast] = useState<{ booking?: Booking; universe?: Universe }>({});
  const isNew = booking !== last.booking || universe !== last.universe;
  if (booking && universe && isNew) setLast({ booking, universe });
  return last;
};
