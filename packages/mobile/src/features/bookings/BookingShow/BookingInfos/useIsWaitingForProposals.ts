import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useState } from 'react';
import { useGetCounterProposalsQuery } from '@/data/queries/counterProposals';

const TIMEOUT_MS = 3000;

/**
 * True while the counter-proposals for a request load, or until a time-out. The screen is shown only then, because they
 * would push its buttons down. The time-out starts when everything else has loaded: on a slow network, the
 * counter-proposals often arrive a moment later.
 */
export const useIsWaitingForProposals = (booking: Booking | undefined, isRestLoaded: boolean) => {
  const { isLoading } = useGetCounterProposalsQuery({
    potentialPublicId: booking?.public_id ?? '',
    enabled: booking !== undefined && mayHaveCounterProposals(booking),
  });
  const [hasTimedOut, setHasTimedOut] = useState(false);
  useEffect(() => {
    if (!isLoading || !isRestLoaded) return;
    const timer = setTimeout(() => setHasTimedOut(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading, isRestLoaded]);
  return isLoading && !hasTimedOut;
};
