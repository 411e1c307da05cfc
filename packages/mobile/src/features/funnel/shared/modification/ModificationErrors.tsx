import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

const styles = StyleSheet.create({ margins: { marginHorizontal: 20, marginTop: 10 } });

/** Why the booking stays as it was. */
export const ModificationErrors = ({ errors }: { errors: string[] }) =>
  errors.length > 0 ? (
    <View style={styles.margins}>
      <Alert type="error" content={errors} />
    </View>
  ) : null;
