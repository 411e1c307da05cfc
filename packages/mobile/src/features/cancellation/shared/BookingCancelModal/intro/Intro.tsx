/*
 * Chooses what the dialog shows first, from the type of the booking and the state of the loaded
 * cancellation info. Errors are handled first, then loading, then the text for a recurrent order
 * or for a single booking.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { isRecurrentOrder } from '../cancelConditions';
import { IntroText } from './IntroText';
import type { IntroProps } from './introProps';
import { RecurrentOrderIntroText } from './RecurrentOrderIntroText';

/**
 * Set on the error and on the loaded text but not on the loader, so finding it means that the
 * waiting is over.
 */
export const CANCELLATION_INFO_LOADED_TEST_ID = 'cancellation-info-loaded';

const styles = StyleSheet.create({ intro: { gap: 20 } });

/** Whether the booking can be cancelled, and what it costs. */
export function Intro(props: IntroProps) {
  const { booking, cancellationInfo } = props;
  const { data, error } = cancellationInfo;
  // If data is there despite an error, the customer keeps seeing the text based on that data.
  if (error && !data) return <Alert type="error" content={error} testID={CANCELLATION_INFO_LOADED_TEST_ID} />;
  // A request doesn't wait: its text can be shown without cancellation info.
  if (isOrder(booking) && !data) return <Loader />;
  return (
    <View style={styles.intro} testID={CANCELLATION_INFO_LOADED_TEST_ID}>
      {isRecurrentOrder(booking) ? <RecurrentOrderIntroText {...props} /> : <IntroText {...props} />}
    </View>
  );
}
