import { Platform, StyleSheet, View } from 'react-native';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { ScrollToTopView } from '@/ui/layout/ScrollToTopView';
import { colors } from '@/ui/tokens/colors';
import { Failure } from '../../Failure';
import { ProgressCard } from '../ProgressCard/ProgressCard';
import { BookingDialogs } from './BookingDialogs';
import { BookingSections } from './BookingSections';
import { BOOKING_LOADED_TEST_ID, UNIVERSE_LOADED_TEST_ID } from './testIds';
import { useBookingInfos } from './useBookingInfos';

const styles = StyleSheet.create({
  // Phones would close the windows of dialogs inside anything that is not displayed.
  hidden: { ...StyleSheet.absoluteFill, ...Platform.select({ web: { visibility: 'hidden' } }) },
  cover: { flex: 1, backgroundColor: colors.background },
  sections: { marginTop: -BOTTOM_WRAPPER_BORDER_RADIUS },
});

/** Stands for a booking that is not there. */
const LoaderOrError = ({
  bookingError,
  universeError,
}: Record<'bookingError' | 'universeError', Error | null>) => {
  if (bookingError) return <Failure error={bookingError} testID={BOOKING_LOADED_TEST_ID} />;
  if (universeError) return <Failure error={universeError} testID={UNIVERSE_LOADED_TEST_ID} />;
  return <ScreenLoader />;
};

/** Who comes, when, what it costs, and what can still be changed. */
export function BookingInfos() {
  const infos = useBookingInfos();
  const { booking, universe, isLoaded, bookingError, universeError, user } = infos;
  return (
    <>
      {/* Out of sight while it is fetched again: an open dialog stays, with what was chosen there. */}
      {booking && universe ? (
        <ScrollToTopView
          key={booking.public_id}
          style={isLoaded ? undefined : styles.hidden}
          accessibilityElementsHidden={!isLoaded}
          importantForAccessibility={isLoaded ? 'auto' : 'no-hide-descendants'}
          testID={isLoaded ? BOOKING_LOADED_TEST_ID : undefined}
        >
          {/* What we know of the booking still helps somebody without a network. */}
          {bookingError && isLoaded ? <Failure error={bookingError} /> : null}
          <BookingDialogs {...infos} booking={booking} universe={universe} />
          <ProgressCard booking={booking} openGiveTipModal={infos.openGiveTipModal} user={user} />
          <View style={styles.sections}>
            <BottomWrapper>
              <BookingSections {...infos} booking={booking} universe={universe} />
            </BottomWrapper>
          </View>
        </ScrollToTopView>
      ) : null}
      {isLoaded ? null : (
        <View style={styles.cover}>
          <LoaderOrError bookingError={bookingError} universeError={universeError} />
        </View>
      )}
    </>
  );
}
