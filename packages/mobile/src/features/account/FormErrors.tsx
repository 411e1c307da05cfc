import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

const styles = StyleSheet.create({ alert: { marginBottom: 20 } });

/** Error messages above the fields of a form. */
export const FormErrors = ({ errors }: { errors: string[] }) =>
  errors.length > 0 ? <Alert type="error" content={errors} style={styles.alert} /> : null;
