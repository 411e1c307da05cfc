import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';

const styles = StyleSheet.create({ margins: { marginHorizontal: 20, marginTop: 10 } });

/** The errors of a modification. They are at the top of the screen, so a new error scrolls the screen up. */
export function ModificationErrors({ errors }: { errors: string[] }) {
  const hasFailed = errors.length > 0;
  useScrollToTopWhen(hasFailed);
  return hasFailed ? (
    <View style={styles.margins}>
      <Alert type="error" content={errors} />
    </View>
  ) : null;
}
