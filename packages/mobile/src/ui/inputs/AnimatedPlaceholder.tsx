import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getDefaultTextStyle } from '@/ui/typography/textStyles';
import { INPUT_PADDING_HORIZONTAL } from './inputMetrics';

type AnimatedPlaceholderProps = {
  color: string;
  /** Small, above the text, instead of in its place. */
  isActive: boolean;
  placeholder: string;
  style?: StyleProp<TextStyle>;
};

const DURATION_MS = 200;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 5,
    left: INPUT_PADDING_HORIZONTAL,
    right: INPUT_PADDING_HORIZONTAL,
    pointerEvents: 'none',
  },
});

export function AnimatedPlaceholder({ color, isActive, placeholder, style }: AnimatedPlaceholderProps) {
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isActive ? 1 : 0,
      duration: DURATION_MS,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [isActive, progress]);

  return (
    <Animated.Text
      // The text entry carries the same words as its name.
      aria-hidden
      numberOfLines={1}
      style={[
        getDefaultTextStyle({ weight: isActive ? 'bold' : 'medium' }),
        styles.label,
        {
          color,
          fontSize: progress.interpolate({ inputRange: [0, 1], outputRange: [15, 10] }),
          paddingTop: progress.interpolate({ inputRange: [0, 1], outputRange: [8, 0] }),
        },
        style,
      ]}
    >
      {placeholder}
    </Animated.Text>
  );
}
