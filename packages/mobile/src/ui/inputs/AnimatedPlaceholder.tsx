import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useLabelAnimation } from '@/ui/inputs/useLabelAnimation';
import { addNonBreakingSpaces } from '@/ui/typography/addNonBreakingSpaces';
import { getDefaultTextStyle } from '@/ui/typography/textStyles';
import { INPUT_PADDING_HORIZONTAL } from './inputMetrics';
import { LABEL_MAX_SCALE, useLabelScale } from './useLabelScale';

type AnimatedPlaceholderProps = {
  color: string;
  /** If true, the label is small and above the text. If false, it takes the place of the text. */
  isActive: boolean;
  /** Lets a long label wrap while the field is empty. */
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
  // A smaller margin, so that long labels fit into narrow fields.
  oneLine: { right: 5 },
});

export function AnimatedPlaceholder({
  color,
  isActive,
  canWrap = false,
  placeholder,
  style,
}: AnimatedPlaceholderProps) {
  const animatedStyle = useLabelAnimation(isActive, useLabelScale());
  return (
    <Animated.Text
      // Hidden from screen readers: the text field already has this text as its label.
      aria-hidden
      maxFontSizeMultiplier={LABEL_MAX_SCALE}
      numberOfLines={canWrap && !isActive ? undefined : 1}
      style={[
        getDefaultTextStyle({ weight: isActive ? 'bold' : 'medium' }),
        styles.label,
        !canWrap && styles.oneLine,
        { color },
        animatedStyle,
        style,
      ]}
    >
      {addNonBreakingSpaces(placeholder)}
    </Animated.Text>
  );
}
