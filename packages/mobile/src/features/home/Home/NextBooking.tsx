import { useIsFocused } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetNextBookingPreviewQuery } from '@/data/queries/bookingPreviews';
import { useAppSelector } from '@/data/store/store';
import { BookingPreview } from '@/features/home/shared/BookingPreview/BookingPreview';
import { Alert } from '@/ui/alerts/Alert';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.home.booking');

const LOADED_TEST_ID = 'booking-preview-loaded';

const styles = StyleSheet.create({
  block: { marginHorizontal: 20, marginBottom: 40 },
  title: { marginBottom: 20 },
});

/** The next session, or the request that is waiting for a pro. */
export function NextBooking() {
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { data, error, isFetching } = useGetNextBookingPreviewQuery({ enabled: isSignedIn && isFocused });

  if (!isSignedIn || !(data || error)) return isFetching ? null : <View testID={LOADED_TEST_ID} />;
  return (
    <View testID={LOADED_TEST_ID} style={styles.block}>
      <Title.MD role="heading" style={styles.title}>
        {t('.title')}
      </Title.MD>
      {data ? <BookingPreview bookingPreview={data} /> : null}
      {error ? <Alert type="error" content={error} /> : null}
    </View>
  );
}
