import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { PriceLine } from './containers';

type ReductionLineProps = {
  title: string;
  value: number;
  shouldFormatPricePerHour?: boolean;
  /** Who gives the reduction, such as the club. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  title: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 },
});

export function ReductionLine({
  title,
  value,
  shouldFormatPricePerHour = false,
  label,
  style,
}: ReductionLineProps) {
  const reduction = `-${shouldFormatPricePerHour ? formatPricePerHour(value) : formatPrice(value)}`;
  return (
    <PriceLine style={style}>
      <View style={styles.title}>
        <Text>{title}</Text>
        {label ? <Text.MDBold color={colors.pink120}>{label}</Text.MDBold> : null}
      </View>
      {label ? (
        <Text.SMBold color={colors.pink120}>{reduction}</Text.SMBold>
      ) : (
        <Text.SM color={colors.ink50}>{reduction}</Text.SM>
      )}
    </PriceLine>
  );
}
