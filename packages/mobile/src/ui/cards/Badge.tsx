import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { colors } from '@/ui/tokens/colors';
import { getLabelProps } from '@/ui/typography/getLabelProps';
import { Text } from '@/ui/typography/Text';

const HEIGHT = 20;
const MAX_COUNT = 99;

type BadgeProps = {
  count: number;
  /** What a screen reader says in place of the number. */
  label?: string;
  variant?: 'gradient' | 'dark';
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  ring: { padding: 2, backgroundColor: colors.white100, borderRadius: HEIGHT / 2 + 2 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    height: HEIGHT,
    minWidth: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingHorizontal: 4,
  },
});

export function Badge({ count, label, variant = 'gradient', style }: BadgeProps) {
  if (count === 0) return null;
  return (
    <View style={[styles.ring, style]}>
      <Gradient colors={variant === 'dark' ? colors.ink100 : undefined} style={styles.pill}>
        <Text.MDBold {...(label && getLabelProps(label))} maxFontSizeMultiplier={1.1} color={colors.white100}>
          {count > MAX_COUNT ? `${MAX_COUNT}+` : count}
        </Text.MDBold>
      </Gradient>
    </View>
  );
}
