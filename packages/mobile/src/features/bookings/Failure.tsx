import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

const styles = StyleSheet.create({ failure: { padding: 20 } });

/** The error if bookings or messages can't be loaded. */
export const Failure = ({ error, testID }: { error: Error | null; testID?: string }) => (
  <View style={styles.failure} testID={testID}>
    <Alert type="error" content={error} />
  </View>
);
