import { StyleSheet, View } from 'react-native';
import { toError } from '@/data/http/errors';
import { Alert } from '@/ui/alerts/Alert';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { TopScrollView } from '@/ui/layout/TopScrollView';
import { ProgressCard } from '../ProgressCard/ProgressCard';
import { BookingDialogs } from './BookingDialogs';
import { BookingSections } from './BookingSections';
import { BOOKING_LOADED_TEST_ID, UNIVERSE_LOADED_TEST_ID } from './testIds';
import { useBookingInfos } from './useBookingInfos';

const styles = StyleSheet.create({
  failure: { padding: 20 },
  sections: { marginTop: -BOTTOM_WRAPPER_BORDER_RADIUS },
});

const Failure = ({ error, testID }: { error: Error; testID?: string }) => (
  <View style={styles.failure} testID={testID}>
    <Alert type="error" content={toError(error)} />
  </View>
);

/** Who comes, when, what it costs, and what can still be changed. */
export function BookingInfos() {
  const infos = useBookingInfos();
  const { booking, bookingError, universe, universeError, user } = infos;
  if (!booking || !universe) {
    if (bookingError) return <Failure error={bookingError} testID={BOOKING_LOADED_TEST_ID} />;
    if (universeError) return <Failure error={universeError} testID={UNIVERSE_LOADED_TEST_ID} />;
    return <ScreenLoader />;
  }

  const loaded = { ...infos, booking, universe };
  return (
    <TopScrollView testID={BOOKING_LOADED_TEST_ID}>
      {/* What we know of the booking still helps somebody without a network. */}
      {bookingError ? <Failure error={bookingError} /> : null}
      <BookingDialogs {...loaded} />
      <ProgressCard booking={booking} openGiveTipModal={infos.openGiveTipModal} user={user} />
      <View style={styles.sections}>
        <BottomWrapper>
          <BookingSections {...loaded} />
        </BottomWrapper>
      </View>
    </TopScrollView>
  );
}
