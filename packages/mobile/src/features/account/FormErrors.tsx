import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

/** The longest time between the two taps of a double tap. */
const DOUBLE_TAP_MS = 300;

const styles = StyleSheet.create({ alert: { marginBottom: 20 } });

/**
 * Error messages above the fields of a form. They disappear after a short delay: the content below then moves up, and
 * the second tap of a double tap would press the wrong button.
 */
export function FormErrors({ errors }: { errors: string[] }) {
  const current = errors.join('\n');
  const [shown, setShown] = useState(current);
  if (current && current !== shown) setShown(current);

  useEffect(() => {
    if (current) return;
    const timer = setTimeout(() => setShown(''), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [current]);

  return shown ? <Alert type="error" content={shown.split('\n')} style={styles.alert} /> : null;
}
