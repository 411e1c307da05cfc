import { StyleSheet } from 'react-native';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';

const styles = StyleSheet.create({ alert: { marginHorizontal: 20, marginTop: 10 } });

/** Why a modification has failed, at the top of the screen. */
export const ModificationErrors = ({ error }: { error: Error | null }) => (
  <TopErrorAlert errors={error} style={styles.alert} />
);
