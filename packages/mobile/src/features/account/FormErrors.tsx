import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

/** Within which an impatient customer taps a second time. */
const DOUBLE_TAP_MS = 300;

const styles = StyleSheet.create({ alert: { marginBottom: 20 } });

/**
 * What went wrong, above the fields. It leaves a little late: everything below moves up then, and the second of two
 * taps would press what has come under the finger.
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
