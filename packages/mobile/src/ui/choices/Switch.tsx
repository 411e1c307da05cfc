import { memo } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { Gradient, type GradientColors } from '@/ui/buttons/Gradient';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';

export const ANIMATION_DURATION = 200;
export const SWITCH_WIDTH = 44;
const HEIGHT = 24;
const THUMB_SIZE = 22;

type Variant = 'primary' | 'pink';

type SwitchProps = {
  isChecked: boolean;
  onChange?: (event: GestureResponderEvent) => void;
  isDisabled?: boolean;
  accessibilityLabel?: string;
  variant?: Variant;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  surface: { borderRadius: HEIGHT / 2 },
  disabled: { opacity: 0.6 },
  track: { width: SWITCH_WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2, overflow: 'hidden' },
  thumb: {
    position: 'absolute',
    top: 1,
    left: 1,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: colors.background,
    ...boxShadow.small,
  },
});

type Background = { isChecked: boolean; variant?: Variant; gradient?: GradientColors };

export const getBackgroundColor = ({ isChecked, variant, gradient }: Background) => {
  if (variant === 'pink') return isChecked ? colors.pink120 : colors.a20ink100;
  return isChecked ? gradient : colors.ink20;
};

export const Switch = memo(function Switch({
  isChecked,
  onChange,
  isDisabled = false,
  accessibilityLabel,
  variant = 'primary',
  style,
}: SwitchProps) {
  const position = useTimingAnimation(isChecked ? 1 : 0, { from: 0, duration: ANIMATION_DURATION });
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, SWITCH_WIDTH - THUMB_SIZE - 2],
  });
  return (
    <Press
      role="switch"
      aria-label={accessibilityLabel}
      aria-checked={isChecked}
      disabled={isDisabled}
      hitSlop={getHitSlop(HEIGHT)}
      onPress={onChange}
      style={[styles.surface, isDisabled && styles.disabled, style]}
    >
      <View style={styles.track}>
        <Gradient shouldFill colors={getBackgroundColor({ isChecked, variant })} />
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </View>
    </Press>
  );
});
