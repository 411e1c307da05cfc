import { useState } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Gradient } from './Gradient';
import { getHitSlop } from './getHitSlop';
import {
  ICON_BUTTON_COLORS_BY_TYPE,
  ICON_BUTTON_DEFAULT_SIZE,
  type IconButtonType,
} from './iconButtonConfig';
import { Press } from './Press';

type IconButtonProps = {
  iconName: IconName;
  /** What a screen reader says. */
  label?: string;
  iconSize?: number;
  /** The diameter. */
  size?: number;
  type?: IconButtonType;
  isDisabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  dimmed: { opacity: 0.5 },
  content: { alignItems: 'center', justifyContent: 'center' },
});

export function IconButton({
  iconName,
  label,
  iconSize = 14,
  size = ICON_BUTTON_DEFAULT_SIZE,
  type = 'primary',
  isDisabled = false,
  onPress,
  style,
}: IconButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const buttonColors = ICON_BUTTON_COLORS_BY_TYPE[type] ?? ICON_BUTTON_COLORS_BY_TYPE.primary;
  return (
    <Press
      role="button"
      aria-label={label}
      disabled={isDisabled}
      hitSlop={getHitSlop(size)}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2 },
        { borderColor: buttonColors.borderColor, borderWidth: buttonColors.borderColor ? 1 : 0 },
        isDisabled && styles.dimmed,
        style,
      ]}
    >
      <Gradient
        shouldFill
        colors={isPressed ? buttonColors.pressedBackground : buttonColors.background}
        style={styles.content}
      >
        <Icon name={iconName} size={iconSize} color={buttonColors.iconColor} />
      </Gradient>
    </Press>
  );
}
