import { isPending } from '@tolvik/common/bookings/status';
import { StyleSheet, View } from 'react-native';
import { useGetBooking } from '@/data/queries/bookings';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { useShowBookingInstead } from '../useShowBookingInstead';
import { CELEBRATION_LOADED_TEST_ID, Celebration } from './Celebration';
import { CloseCelebration } from './CloseCelebration';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center', padding: 20 },
});

/** Opens when a pro has accepted a request. If the session is already over or cancelled, its booking opens instead. */
export function CelebrationOrder() {
  const { bookingId = '', bookingType = 'order' } = useMainStackRoute<'CelebrationOrder'>().params ?? {};
  const { data: booking, error } = useGetBooking(bookingId, bookingType);
  const isUpcoming = booking && isPending(booking);
  useShowBookingInstead(isUpcoming ? undefined : booking);
  if (isUpcoming) return <Celebration booking={booking} />;
  return (
    <View style={styles.screen}>
      {error ? (
        <View style={styles.failure} testID={CELEBRATION_LOADED_TEST_ID}>
          <Alert type="error" content={error} />
        </View>
      ) : (
        <ScreenLoader />
      )}
      <CloseCelebration />
    </View>
  );
}
