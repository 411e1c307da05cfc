import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import { StyleSheet, View } from 'react-native';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { Failure } from '../../Failure';
import { ProgressCard } from '../ProgressCard/ProgressCard';
import { BookingDialogs } from './BookingDialogs';
import { BOOKING_LOADED_TEST_ID, BookingSections, UNIVERSE_LOADED_TEST_ID } from './BookingSections';
import { useBookingInfos } from './useBookingInfos';

const styles = StyleSheet.create({
  sections: { marginTop: -BOTTOM_WRAPPER_BORDER_RADIUS },
  panel: { paddingVertical: 10, paddingHorizontal: 20 },
});

/** The details of a booking, and everything that the customer can do with it. */
export function BookingInfos() {
  const infos = useBookingInfos();
  const { booking, universe, bookingError, universeError } = infos;
  if (!booking || !universe) {
    if (bookingError) return <Failure error={bookingError} testID={BOOKING_LOADED_TEST_ID} />;
    if (universeError) return <Failure error={universeError} testID={UNIVERSE_LOADED_TEST_ID} />;
    return <ScreenLoader />;
  }
  return (
    // The order of an accepted request keeps the key: an open dialog stays, with its error.
    <KeyboardAwareScrollView key={getPotentialId(booking)} testID={BOOKING_LOADED_TEST_ID}>
      {/* If a refetch fails, the cached booking stays visible under the error. */}
      {bookingError ? <Failure error={bookingError} /> : null}
      <BookingDialogs {...infos} booking={booking} universe={universe} />
      <ProgressCard booking={booking} openGiveTipModal={infos.openGiveTipModal} />
      <View style={styles.sections}>
        <BottomWrapper hasPadding={false}>
          <View style={styles.panel}>
            <BookingSections {...infos} booking={booking} universe={universe} />
          </View>
        </BottomWrapper>
      </View>
    </KeyboardAwareScrollView>
  );
}
