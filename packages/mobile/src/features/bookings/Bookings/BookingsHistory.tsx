import { useIsFocused } from '@react-navigation/native';
import { useGetNotPendingBookingPreviews } from '@/data/queries/bookingPreviews';
import { BookingListItem } from './BookingListItem';
import { PreviewList } from './PreviewList';

/** Past and cancelled bookings. */
export const BookingsHistory = () => (
  <PreviewList
    query={useGetNotPendingBookingPreviews({ enabled: useIsFocused() })}
    scope="screens.bookings_history"
    testID="bookings-history-data-loaded"
    renderItem={({ item }) => <BookingListItem bookingPreview={item} />}
  />
);
