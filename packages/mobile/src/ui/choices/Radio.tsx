import { memo, type ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { colors } from '@/ui/tokens/colors';
import { activeOpacity } from '@/ui/tokens/styles';

const OUTER_SIZE = 25;
const DOT_SIZE = 9;

type RadioProps = {
  selected: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** What a screen reader says. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: OUTER_SIZE / 2 },
  pressed: { opacity: activeOpacity },
  // Otherwise a long text would overflow the screen on phones.
  content: { flexShrink: 1 },
  circle: {
    width: OUTER_SIZE,
    height: OUTER_SIZE,
    borderRadius: OUTER_SIZE / 2,
    borderWidth: 1,
    borderColor: colors.ink50,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  selected: { borderWidth: 0 },
  disabled: { borderColor: colors.ink20 },
  fill: { alignItems: 'center', justifyContent: 'center' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: colors.white100 },
});

export const Radio = memo(function Radio({
  selected,
  onPress,
  disabled = false,
  label,
  style,
  children,
}: RadioProps) {
  const showsSelected = selected && !disabled;
  return (
    <Press
      role="radio"
      aria-label={label}
      {...getAriaSelectedProps('radio', selected)}
      disabled={disabled}
      hitSlop={getHitSlop(OUTER_SIZE)}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, style]}
    >
      <View
        style={[styles.circle, showsSelected && styles.selected, disabled && styles.disabled]}
        testID="radio-outer-circle"
      >
        {showsSelected ? (
          <Gradient shouldFill style={styles.fill} testID="selected-gradient">
            <View style={styles.dot} />
          </Gradient>
        ) : null}
      </View>
      {children ? <View style={styles.content}>{children}</View> : null}
    </Press>
  );
});
