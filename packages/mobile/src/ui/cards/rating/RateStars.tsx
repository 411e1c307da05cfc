import { translate } from '@tolvik/common/texts/translate';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { countStars } from './countStars';

const t = translate('components.rate_stars');

type RateStarsProps = {
  rate?: number | null;
  max?: number;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 1 } });

export function RateStars({
  rate = null,
  max = 5,
  color = colors.primary100,
  size = 18,
  style,
}: RateStarsProps) {
  if (rate === null) return null;
  const { full, half, empty } = countStars(rate, max);
  const iconProps = { color, size };
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: full }, (_, index) => `full-star-${index}`).map((id) => (
        <Icon key={id} testID={id} name="rating-full" label={t('.full_star')} {...iconProps} />
      ))}
      {half ? <Icon testID="half-star" name="rating-half" label={t('.half_star')} {...iconProps} /> : null}
      {Array.from({ length: empty }, (_, index) => `empty-star-${index}`).map((id) => (
        <Icon key={id} testID={id} name="rating" label={t('.empty_star')} {...iconProps} />
      ))}
    </View>
  );
}
