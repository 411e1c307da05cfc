/*
 * Shows the bookings of a signed-in customer in two tabs, and an invitation to sign in to anyone
 * else. Each tab joins one query to `PreviewList`, which handles loading, errors and the empty
 * state, and chooses how an item is drawn: cards for upcoming bookings, rows for the history. The
 * queries follow the focus, so a tab that is mounted but not in front has its query disabled.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import {
  useGetNotPendingBookingPreviews,
  useGetPendingBookingPreviews,
} from '@/data/queries/bookingPreviews';
import { useAppSelector } from '@/data/store/store';
import { BookingPreview } from '@/features/home/shared/BookingPreview/BookingPreview';
import type { BookingsListParams } from '@/navigation/params';
import { topTabs } from '@/navigation/topTabs';
import { NotConnected } from '../NotConnected';
import { BookingListItem } from './BookingListItem';
import { PreviewList } from './PreviewList';

const styles = StyleSheet.create({ card: { marginTop: 20, marginHorizontal: 20 } });

/** Upcoming sessions, and requests that wait for a pro. */
export const BookingsList = () => (
  <PreviewList
    query={useGetPendingBookingPreviews({ enabled: useIsFocused() })}
    scope="screens.bookings_list"
    testID="bookings-list-data-loaded"
    renderItem={({ item }) => <BookingPreview bookingPreview={item} style={styles.card} />}
  />
);

/** Past and cancelled bookings. */
export const BookingsHistory = () => (
  <PreviewList
    query={useGetNotPendingBookingPreviews({ enabled: useIsFocused() })}
    scope="screens.bookings_history"
    testID="bookings-history-data-loaded"
    renderItem={({ item }) => <BookingListItem bookingPreview={item} />}
  />
);

/**
 * Created once, outside the component. A navigator created during render would be a new component
 * type each time, and React would mount the tabs again and lose their state.
 */
const Tabs = createMaterialTopTabNavigator<BookingsListParams>();

/** All bookings of the customer: a tab for the upcoming ones and a tab for the others. */
export function BookingsListTabs() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  // Returning here keeps both lists unmounted, so no request for bookings starts for a visitor.
  // When the flag in the store changes, the tabs replace the invitation without any navigation.
  if (!isSignedIn) {
    return (
      <NotConnected
        emoji="🗓"
        scope="screens.bookings_list_not_connected"
        nextScreen="Bookings"
        testID="bookings-list-not-connected-loaded"
      />
    );
  }
  // The names must be keys of `BookingsListParams`, and they are the route names of the tabs.
  return (
    <Tabs.Navigator {...topTabs}>
      <Tabs.Screen name="Upcoming" component={BookingsList} />
      <Tabs.Screen name="History" component={BookingsHistory} />
    </Tabs.Navigator>
  );
}
