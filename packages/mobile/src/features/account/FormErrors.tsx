import { StyleSheet } from 'react-native';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';

const styles = StyleSheet.create({ alert: { marginBottom: 20 } });

/** Error messages above the fields of a form. */
export const FormErrors = ({ errors }: { errors: string[] }) => (
  <TopErrorAlert errors={errors} style={styles.alert} />
);
