import { translate } from '@tolvik/common/texts/translate';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { getTouchMargin } from '@/ui/buttons/getTouchMargin';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { activeOpacity } from '@/ui/tokens/styles';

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
});

type ModalCloseIconProps = { onPress?: () => void; style?: StyleProp<ViewStyle> };

export const ModalCloseIcon = ({ onPress, style }: ModalCloseIconProps) => (
  <TouchableOpacity
    role="button"
    aria-label={t('.close')}
    activeOpacity={activeOpacity}
    hitSlop={getTouchMargin(SIZE)}
    onPress={onPress}
    style={[styles.circle, style]}
  >
    <Icon name="close" size={17} />
  </TouchableOpacity>
);
