import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useLabelAnimation } from '@/ui/inputs/useLabelAnimation';
import { addNonBreakingSpaces } from '@/ui/typography/addNonBreakingSpaces';
import { getDefaultTextStyle } from '@/ui/typography/textStyles';
import { INPUT_PADDING_HORIZONTAL } from './inputMetrics';

type AnimatedPlaceholderProps = {
  color: string;
  /** Small, above the text, instead of in its place. */
  isActive: boolean;
  /** At rest, a field of several lines has room for a whole question. */
  canWrap?: boolean;
  placeholder: string;
  style?: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 5,
    left: INPUT_PADDING_HORIZONTAL,
    right: INPUT_PADDING_HORIZONTAL,
    pointerEvents: 'none',
  },
});

export function AnimatedPlaceholder({
  color,
  isActive,
  canWrap = false,
  placeholder,
  style,
}: AnimatedPlaceholderProps) {
  const motion = useLabelAnimation(isActive);
  return (
    <Animated.Text
      // The text entry carries the same words as its name.
      aria-hidden
      numberOfLines={canWrap && !isActive ? undefined : 1}
      style={[
        getDefaultTextStyle({ weight: isActive ? 'bold' : 'medium' }),
        styles.label,
        { color },
        motion,
        style,
      ]}
    >
      {addNonBreakingSpaces(placeholder)}
    </Animated.Text>
  );
}
