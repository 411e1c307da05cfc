import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';

const t = translate('components.messages');

const SOURCES = [
  { source: 'camera', icon: 'camera', label: '.image_camera' },
  { source: 'gallery', icon: 'picture', label: '.image_gallery' },
] as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  action: { width: 34, height: 46, alignItems: 'center', justifyContent: 'center' },
});

type ActionsProps = { onAction: (source: 'camera' | 'gallery') => void };

/** Buttons that add a photo from the camera or from the gallery. */
export const Actions = ({ onAction }: ActionsProps) => (
  <View style={styles.row}>
    {SOURCES.map(({ source, icon, label }) => (
      <Press
        key={source}
        role="button"
        aria-label={t(label)}
        feedbackMode="reduceOpacity"
        onPress={() => onAction(source)}
        style={styles.action}
      >
        <Icon name={icon} size={22} />
      </Press>
    ))}
  </View>
);
