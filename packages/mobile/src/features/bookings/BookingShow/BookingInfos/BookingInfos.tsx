import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import { Platform, StyleSheet, View } from 'react-native';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { colors } from '@/ui/tokens/colors';
import { Failure } from '../../Failure';
import { ProgressCard } from '../ProgressCard/ProgressCard';
import { BookingDialogs } from './BookingDialogs';
import { BOOKING_LOADED_TEST_ID, BookingSections, UNIVERSE_LOADED_TEST_ID } from './BookingSections';
import { useBookingInfos } from './useBookingInfos';

const styles = StyleSheet.create({
  // Not `display: 'none'`, which would close the open dialogs on phones.
  hidden: { ...StyleSheet.absoluteFill, ...Platform.select({ web: { visibility: 'hidden' } }) },
  cover: { flex: 1, backgroundColor: colors.background },
  sections: { marginTop: -BOTTOM_WRAPPER_BORDER_RADIUS },
  panel: { paddingVertical: 10, paddingHorizontal: 20 },
});

/** Shown until both the booking and its catalogue are loaded. */
const LoaderOrError = ({
  bookingError,
  universeError,
}: Record<'bookingError' | 'universeError', Error | null>) => {
  if (bookingError) return <Failure error={bookingError} testID={BOOKING_LOADED_TEST_ID} />;
  if (universeError) return <Failure error={universeError} testID={UNIVERSE_LOADED_TEST_ID} />;
  return <ScreenLoader />;
};

/** The details of a booking, and everything that the customer can do with it. */
export function BookingInfos() {
  const infos = useBookingInfos();
  const { booking, universe, isLoaded, bookingError, universeError, user } = infos;
  return (
    <>
      {/* Hidden instead of unmounted during a refetch, so that an open dialog keeps its state. */}
      {booking && universe ? (
        <KeyboardAwareScrollView
          // The order of an accepted request keeps the key: an open dialog stays, with its error.
          key={getPotentialId(booking)}
          style={isLoaded ? undefined : styles.hidden}
          accessibilityElementsHidden={!isLoaded}
          importantForAccessibility={isLoaded ? 'auto' : 'no-hide-descendants'}
          testID={isLoaded ? BOOKING_LOADED_TEST_ID : undefined}
        >
          {/* If a refetch fails, the cached booking stays visible under the error. */}
          {bookingError && isLoaded ? <Failure error={bookingError} /> : null}
          <BookingDialogs {...infos} booking={booking} universe={universe} />
          <ProgressCard booking={booking} openGiveTipModal={infos.openGiveTipModal} user={user} />
          <View style={styles.sections}>
            <BottomWrapper hasPadding={false}>
              <View style={styles.panel}>
                <BookingSections {...infos} booking={booking} universe={universe} />
              </View>
            </BottomWrapper>
          </View>
        </KeyboardAwareScrollView>
      ) : null}
      {isLoaded ? null : (
        <View style={styles.cover}>
          <LoaderOrError bookingError={bookingError} universeError={universeError} />
        </View>
      )}
    </>
  );
}
