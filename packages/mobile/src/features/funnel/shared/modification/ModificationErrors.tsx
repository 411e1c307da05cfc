import { StyleSheet } from 'react-native';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';

const styles = StyleSheet.create({ alert: { marginHorizontal: 20, marginTop: 10 } });

/** The errors of a modification, at the top of the screen. */
export const ModificationErrors = ({ errors }: { errors: string[] }) => (
  <TopErrorAlert errors={errors} style={styles.alert} />
);
