import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

type RateStarsProps = {
  rate?: number | null;
  max?: number;
  color?: string;
  size?: number;
  /** What a screen reader says. Leave it out if a text beside the stars says the rate. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 1 } });

/** Rounds a rating up to the next half star: 4.2 becomes four and a half, 4.6 becomes five. */
const countStars = (rate: number, max: number) => {
  const rounded = Math.ceil(rate * 2) / 2;
  return {
    full: Math.floor(rounded),
    half: !Number.isInteger(rounded),
    empty: Math.max(0, max - Math.ceil(rounded)),
  };
};

export function RateStars({
  rate = null,
  max = 5,
  color = colors.primary100,
  size = 18,
  label,
  style,
}: RateStarsProps) {
  if (rate === null) return null;
  const { full, half, empty } = countStars(rate, max);
  const iconProps = { color, size };
  return (
    <View
      accessible={Boolean(label)}
      role={label ? 'img' : 'presentation'}
      aria-label={label}
      style={[styles.row, style]}
    >
      {Array.from({ length: full }, (_, index) => `full-star-${index}`).map((id) => (
        <Icon key={id} testID={id} name="rating-full" {...iconProps} />
      ))}
      {half ? <Icon testID="half-star" name="rating-half" {...iconProps} /> : null}
      {Array.from({ length: empty }, (_, index) => `empty-star-${index}`).map((id) => (
        <Icon key={id} testID={id} name="rating" {...iconProps} />
      ))}
    </View>
  );
}
