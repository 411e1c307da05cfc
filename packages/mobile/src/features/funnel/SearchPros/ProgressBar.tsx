/*
 * Draws a horizontal bar whose filled part follows an animated value, without a React render for
 * each frame.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

type ProgressBarProps = {
  /**
   * Animate it with `useNativeDriver: false`, because it drives a width.
   */
  value: Animated.Value;
  /** The value at which the bar is full. */
  threshold: number;
  /** For screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 9, overflow: 'hidden', backgroundColor: withOpacity(colors.ink50, 0.2) },
  filled: { height: '100%', borderRadius: 9, backgroundColor: colors.primary100 },
});

/**
 * With a threshold of 100, a value of 40 fills 40% of the track. `clamp` keeps values outside the
 * range at 0% or 100%.
 */
export const ProgressBar = ({ value, threshold, label, style }: ProgressBarProps) => (
  <View accessible role="progressbar" aria-label={label} style={[styles.track, style]}>
    <Animated.View
      style={[
        styles.filled,
        {
          width: value.interpolate({
            inputRange: [0, threshold],
            outputRange: ['0%', '100%'],
            extrapolate: 'clamp',
          }),
        },
      ]}
    />
  </View>
);
