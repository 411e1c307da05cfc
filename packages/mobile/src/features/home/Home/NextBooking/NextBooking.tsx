import { useIsFocused } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useGetNextBookingPreviewQuery } from '@/data/queries/bookingPreviews';
import { useAppSelector } from '@/data/store/store';
import { BookingPreview } from '@/features/home/shared/BookingPreview/BookingPreview';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.home.booking');

const LOADED_TEST_ID = 'booking-preview-loaded';

const styles = StyleSheet.create({
  block: { marginHorizontal: 20, marginBottom: 40 },
  title: { marginBottom: 20 },
  loading: { justifyContent: 'center' },
});

/** The next session, or the request that is waiting for a pro. */
export function NextBooking() {
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { data, error } = useGetNextBookingPreviewQuery({ enabled: isSignedIn && isFocused });

  const [height, setHeight] = useState(0);
  // In browsers, the height of a covered screen is 0.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHeight((last) => layout.height || last);

  if (isSignedIn && (data || error))
    return (
      <View testID={LOADED_TEST_ID} style={styles.block} onLayout={measure}>
        <Title.MD role="heading" style={styles.title}>
          {t('.title')}
        </Title.MD>
        {data ? <BookingPreview bookingPreview={data} /> : null}
        {error ? <Alert type="error" content={error} /> : null}
      </View>
    );
  if (!isSignedIn || data === null) return <View testID={LOADED_TEST_ID} />;
  // A changed booking is loaded again when the customer comes back. Meanwhile, the sections below keep their place.
  return height > 0 ? (
    <View style={[styles.block, styles.loading, { height }]}>
      <Loader />
    </View>
  ) : null;
}
