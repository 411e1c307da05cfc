/*
 * Shows a reduction as a title on the left and a negative amount on the right. With a `label`, the
 * line gains a bold pink source beside the title, and the amount turns bold and pink too.
 */
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AMOUNT_STYLE, PriceLine } from './containers';

type ReductionLineProps = {
  title: string;
  /**
   * In cents and positive, because the minus sign is added on display: 500 becomes `-€5.00` in
   * euros, and a negative value would get two signs.
   */
  value: number;
  shouldFormatPricePerHour?: boolean;
  /** The source of the reduction, such as the club. */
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
  const Reduction = label ? Text.SMBold : Text.SM;
  return (
    <PriceLine style={style}>
      <View style={styles.title}>
        <Text>{title}</Text>
        {label ? <Text.MDBold color={colors.pink120}>{label}</Text.MDBold> : null}
      </View>
      <Reduction color={label ? colors.pink120 : colors.ink50} style={AMOUNT_STYLE}>
        {`-${shouldFormatPricePerHour ? formatPricePerHour(value) : formatPrice(value)}`}
      </Reduction>
    </PriceLine>
  );
}
