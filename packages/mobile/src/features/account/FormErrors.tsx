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
  const [latest, setLatest] = useState(current);
  const [shown, setShown] = useState({ text: current, attempt: 0 });
  if (current !== latest) {
    setLatest(current);
    if (current) setShown({ text: current, attempt: shown.attempt + 1 });
  }

  useEffect(() => {
    if (current) return;
    const timer = setTimeout(() => setShown(({ attempt }) => ({ text: '', attempt })), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [current]);

  if (!shown.text) return null;
  // The key lets screen readers read the same error again after another attempt.
  return <Alert key={shown.attempt} type="error" content={shown.text.split('\n')} style={styles.alert} />;
}
