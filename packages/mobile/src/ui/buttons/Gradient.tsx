import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { gradientValues } from '@/ui/tokens/gradients';

export type GradientColors = string | readonly string[];

type GradientProps = ViewProps & {
  /** A list of colours is a gradient, a single colour fills the view. By default, the primary gradient. */
  colors?: GradientColors;
  shouldFill?: boolean;
};

const styles = StyleSheet.create({ filling: { width: '100%', height: '100%' } });

const getFill = (colors: GradientColors): ViewStyle =>
  typeof colors === 'string'
    ? { backgroundColor: colors }
    : { backgroundImage: `linear-gradient(${gradientValues.angle}deg, ${colors.join(', ')})` };

export function Gradient({ colors, shouldFill = false, style, ...others }: GradientProps) {
  return (
    <View
      testID="gradient"
      {...others}
      style={[shouldFill && styles.filling, getFill(colors || gradientValues.colors.default), style]}
    />
  );
}
