import { useEffect } from 'react';
import { queryClient } from '@/data/queries/queryClient';
import { endExpiredSession, isSessionOver } from '@/data/session/endExpiredSession';
import { useAppDispatch } from '@/data/store/store';
import { closeSheetsAndReset } from '@/navigation/closeSheetsAndReset';
import { getMainStack } from '@/navigation/getMainStack';
import { resetNavigationToAccountScreen } from '@/navigation/resets';
import { isBookingInProgress } from './isBookingInProgress';

/**
 * Signs the customer out if their session expires while the app is open. The tabs then offer to sign in again, instead of
 * showing errors until the app restarts. Does nothing during a booking, because a sign-out empties the basket.
 */
export const useExpiredSession = (isSignedIn: boolean) => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!isSignedIn) return;
    let isChecking = false;
    const check = async () => {
      isChecking = true;
      const hasEnded = await dispatch(endExpiredSession());
      isChecking = false;
      // The other screens only work for signed-in customers.
      const isTabCovered = (getMainStack()?.routes.length ?? 0) > 1;
      if (hasEnded && isTabCovered) closeSheetsAndReset(resetNavigationToAccountScreen());
    };
    return queryClient.getQueryCache().subscribe((event) => {
      const hasExpired =
        event.type === 'updated' && event.action.type === 'error' && isSessionOver(event.action.error);
      if (hasExpired && !isChecking && !isBookingInProgress()) check();
    });
  }, [isSignedIn, dispatch]);
};
