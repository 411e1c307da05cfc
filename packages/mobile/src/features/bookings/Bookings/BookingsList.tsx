/*
 * Feeds the pending bookings to `PreviewList` and draws each one as a card. The query is enabled
 * only while the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useGetPendingBookingPreviews } from '@/data/queries/bookingPreviews';
import { BookingPreview } from '@/features/home/shared/BookingPreview/BookingPreview';
import { PreviewList } from './PreviewList';

/**
 * The margins are on each card and not on the list, so the list itself scrolls over the full
 * width.
 */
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
