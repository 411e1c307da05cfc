import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/ui/buttons/IconButton';
import { useLeaveCelebration } from './useLeaveCelebration';

const t = translate('base');

const MARGIN = 20;

const styles = StyleSheet.create({ button: { position: 'absolute', right: MARGIN } });

/** Replaces the back button, because the screen has no header. */
export function CloseCelebration() {
  const { close } = useLeaveCelebration();
  const { top } = useSafeAreaInsets();
  return (
    <IconButton
      iconName="close"
      type="secondary"
      label={t('.close')}
      onPress={close}
      style={[styles.button, { top: top || MARGIN }]}
    />
  );
}
