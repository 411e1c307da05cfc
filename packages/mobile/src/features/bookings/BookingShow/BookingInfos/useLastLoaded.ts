import { useState } from 'react';
import type { LoadedBookingInfos, useBookingInfos } from './useBookingInfos';

type Loaded = Pick<LoadedBookingInfos, 'booking' | 'universe'>;

/** The booking as it was last known, also while it is fetched again. */
export const useLastLoaded = ({ booking, universe }: ReturnType<typeof useBookingInfos>) => {
  const [last, setLast] = useState<Loaded>();
  const isNew = booking !== last?.booking || universe !== last?.universe;
  if (booking && universe && isNew) setLast({ booking, universe });
  return last;
};
