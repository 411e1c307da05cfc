import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { Fragment, type ReactElement, useMemo } from 'react';
import { BOOKINGS_QUERY_KEY } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { logAmplitudeEvent } from '@/integrations/tracking/productAnalytics';
import { useMainStackRoute } from '@/navigation/hooks';
import type { BookingShowTabsParams } from '@/navigation/params';
import { topTabs } from '@/navigation/topTabs';
import { wrapTab } from '@/navigation/wrapTab';
import { BookingInfos } from './BookingInfos/BookingInfos';
import { BookingMessages } from './BookingMessages/BookingMessages';
import { BookingShowTabsContext, BookingShowTabsContextInitialValue } from './BookingShowTabsContext';

const Tabs = createMaterialTopTabNavigator<BookingShowTabsParams>();

/**
 * Refetches the booking, because the pro may have changed it, and everything that could not be loaded: nothing else repeats
 * failed requests when the network is back.
 */
const refetchOnFocus = () =>
  queryClient.refetchQueries(
    {
      type: 'active',
      predicate: ({ queryKey, state }) => queryKey[0] === BOOKINGS_QUERY_KEY || state.isInvalidated,
    },
    { cancelRefetch: false },
  );

const track = (screen: keyof BookingShowTabsParams, eventType: string) => ({
  tabPress: () => logAmplitudeEvent({ eventType, screen }),
});

/** One booking, with a tab for its details and a tab for the conversation. */
export function BookingShowTabs() {
  const { params = BookingShowTabsContextInitialValue } = useMainStackRoute<'BookingShow'>();
  const { bookingId, bookingType, notification, hasCounterProposalBeenAccepted } = params;
  const value = useMemo(
    () => ({ bookingId, bookingType, notification, hasCounterProposalBeenAccepted }),
    [bookingId, bookingType, notification, hasCounterProposalBeenAccepted],
  );
  // React Navigation reuses the screen for the next booking. The key resets the state of the tabs.
  const contentKey = [bookingId, bookingType, notification].join();

  return (
    <BookingShowTabsContext value={value}>
      <Tabs.Navigator
        {...topTabs}
        screenLayout={(tab: { children: ReactElement }) => (
          <Fragment key={contentKey}>{wrapTab(tab)}</Fragment>
        )}
        screenListeners={{ focus: refetchOnFocus }}
      >
        <Tabs.Screen
          name="BookingInfos"
          component={BookingInfos}
          listeners={track('BookingInfos', 'InformationTabClick')}
        />
        <Tabs.Screen
          name="BookingMessages"
          component={BookingMessages}
          listeners={track('BookingMessages', 'MessagesTabClick')}
        />
      </Tabs.Navigator>
    </BookingShowTabsContext>
  );
}
