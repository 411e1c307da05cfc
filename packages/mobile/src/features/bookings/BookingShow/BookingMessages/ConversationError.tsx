import { StyleSheet, View } from 'react-native';
import { toError } from '@/data/http/errors';
import { Alert } from '@/ui/alerts/Alert';

export const BOOKING_MESSAGES_TEST_ID = 'booking-messages-data-loaded';

const styles = StyleSheet.create({ failure: { padding: 20 } });

export const ConversationError = ({ error }: { error: Error }) => (
  <View style={styles.failure} testID={BOOKING_MESSAGES_TEST_ID}>
    <Alert type="error" content={toError(error)} />
  </View>
);
