import { StyleSheet, View } from 'react-native';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { TopScrollView } from '@/ui/layout/TopScrollView';
import { Failure } from '../../Failure';
import { ProgressCard } from '../ProgressCard/ProgressCard';
import { BookingDialogs } from './BookingDialogs';
import { BookingSections } from './BookingSections';
import { BOOKING_LOADED_TEST_ID, UNIVERSE_LOADED_TEST_ID } from './testIds';
import { useBookingInfos } from './useBookingInfos';
import { useLastLoaded } from './useLastLoaded';

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  sections: { marginTop: -BOTTOM_WRAPPER_BORDER_RADIUS },
});

/** Stands for a booking that is not there. */
const Missing = ({ bookingError, universeError }: Record<'bookingError' | 'universeError', Error | null>) => {
  if (bookingError) return <Failure error={bookingError} testID={BOOKING_LOADED_TEST_ID} />;
  if (universeError) return <Failure error={universeError} testID={UNIVERSE_LOADED_TEST_ID} />;
  return <ScreenLoader />;
};

/** Who comes, when, what it costs, and what can still be changed. */
export function BookingInfos() {
  const infos = useBookingInfos();
  const { bookingError, universeError, user } = infos;
  const isLoaded = Boolean(infos.booking && infos.universe);
  const last = useLastLoaded(infos);
  return (
    <>
      {isLoaded ? null : <Missing bookingError={bookingError} universeError={universeError} />}
      {/* Out of sight while it is fetched again: an open dialog keeps what was chosen there. */}
      {last ? (
        <TopScrollView
          key={last.booking.public_id}
          style={isLoaded ? undefined : styles.hidden}
          testID={isLoaded ? BOOKING_LOADED_TEST_ID : undefined}
        >
          {/* What we know of the booking still helps somebody without a network. */}
          {bookingError && isLoaded ? <Failure error={bookingError} /> : null}
          <BookingDialogs {...infos} {...last} />
          <ProgressCard booking={last.booking} openGiveTipModal={infos.openGiveTipModal} user={user} />
          <View style={styles.sections}>
            <BottomWrapper>
              <BookingSections {...infos} {...last} />
            </BottomWrapper>
          </View>
        </TopScrollView>
      ) : null}
    </>
  );
}
