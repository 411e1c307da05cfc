import { translate } from '@tolvik/common/texts/translate';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { activeOpacity } from '@/ui/tokens/styles';
import { useCloseOnEscape } from './keyboard';

const SIZE = 30;

const t = translate('base');

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: 20,
    right: 20,
    zIndex: 1,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: SIZE / 2,
    borderColor: colors.ink100,
    backgroundColor: colors.background,
  },
  pressed: { opacity: activeOpacity },
});

type ModalCloseIconProps = { onPress?: () => void; style?: StyleProp<ViewStyle> };

export const ModalCloseIcon = ({ onPress, style }: ModalCloseIconProps) => (
  <Press
    ref={useCloseOnEscape(onPress)}
    role="button"
    aria-label={t('.close')}
    hitSlop={getHitSlop(SIZE)}
    onPress={onPress}
    style={({ pressed }) => [styles.circle, pressed && styles.pressed, style]}
  >
    <Icon name="close" size={17} />
  </Press>
);
