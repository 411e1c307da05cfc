/*
 * Fills the screen with an error alert, a button to retry and a text button to leave. It keeps no
 * state, so the caller decides through its callbacks what both buttons do.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';

/**
 * Keys with a leading dot are relative to this prefix. The back button's key has none and is
 * written in full.
 */
const t = translate('alerts.default.buttons');

const styles = StyleSheet.create({ column: { flex: 1, justifyContent: 'center', gap: 20, padding: 20 } });

type PageLoadErrorProps = { error: unknown; onRetry: () => void; onLeave: () => void };

/** Shown if the page can't be opened. Includes a back button, because the screen has no header. */
export const PageLoadError = ({ error, onRetry, onLeave }: PageLoadErrorProps) => (
  <View style={styles.column}>
    <Alert type="error" content={getAlertLines(error)} />
    <Button size="lg" hasFullWidth onPress={onRetry}>
      {t('.retry')}
    </Button>
    <TextButton centered onPress={onLeave}>
      {t('screens.main_container.back_title')}
    </TextButton>
  </View>
);
