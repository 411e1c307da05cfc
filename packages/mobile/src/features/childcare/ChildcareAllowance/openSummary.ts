import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { bookingCreated } from '@/integrations/tracking/bookingCreated';
import { tryOrReport } from '@/integrations/tryOrReport';
import type { MainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';

type SummaryOptions = {
  potential: PotentialRecord;
  user?: CustomerIdentity;
  navigation: MainStackNavigation;
};

/** Called after the request was created. The basket is not reset, because the summary reads the request from there. */
export const openSummary = ({ potential, user, navigation }: SummaryOptions) => {
  if (potential.tracked_object_id) {
    tryOrReport(() =>
      bookingCreated({
        booking: potential,
        user,
        currentScreen: SCREENS.CHILDCARE_ALLOWANCE,
        mode: 'creation',
      }),
    );
  }
  queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
  navigation.navigate('ChildcareRecurrentSummary');
};
