import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { Fragment, type ReactElement, useMemo } from 'react';
import { logAmplitudeEvent } from '@/integrations/tracking/productAnalytics';
import { getTabBarOptions } from '@/navigation/getTabBarOptions';
import { useMainStackRoute } from '@/navigation/hooks';
import type { BookingShowTabsParams } from '@/navigation/params';
import { wrapTab } from '@/navigation/wrapTab';
import { BookingInfos } from './BookingInfos/BookingInfos';
import { BookingMessages } from './BookingMessages/BookingMessages';
import { BookingShowTabsContext, BookingShowTabsContextInitialValue } from './BookingShowTabsContext';

const Tabs = createMaterialTopTabNavigator<BookingShowTabsParams>();

const track = (screen: keyof BookingShowTabsParams, eventType: string) => ({
  tabPress: () => logAmplitudeEvent({ eventType, screen }),
});

/** One booking: what is known of it, and the conversation with its pro. */
export function BookingShowTabs() {
  const { params = BookingShowTabsContextInitialValue } = useMainStackRoute<'BookingShow'>();
  const { bookingId, bookingType, notification, hasCounterProposalBeenAccepted } = params;
  const value = useMemo(
    () => ({ bookingId, bookingType, notification, hasCounterProposalBeenAccepted }),
    [bookingId, bookingType, notification, hasCounterProposalBeenAccepted],
  );
  // The next booking may open in the same screen: nothing that was chosen for the last one may reach it.
  const contentKey = [bookingId, bookingType, notification].join();

  return (
    <BookingShowTabsContext value={value}>
      <Tabs.Navigator
        screenLayout={(tab: { children: ReactElement }) => (
          <Fragment key={contentKey}>{wrapTab(tab)}</Fragment>
        )}
        screenOptions={getTabBarOptions}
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
