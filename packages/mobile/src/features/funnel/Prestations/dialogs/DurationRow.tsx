import { formatPrice } from '@tolvik/common/format/prices';
import type { PrestationPrice } from '@tolvik/common/pricing/types';
import { StyleSheet } from 'react-native';
import { Radio } from '@/ui/choices/Radio';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getPriceLabelProps } from '../../shared/prices/getPriceLabelProps';

const styles = StyleSheet.create({
  // `Radio` renders its circle first: reverse the row to show it at the end.
  row: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    gap: 15,
    paddingVertical: 15,
    paddingHorizontal: 20,
  },
});

type DurationRowProps = {
  title: string;
  price?: PrestationPrice;
  isSelected: boolean;
  hasOrWantsMembership: boolean;
  onPress: () => void;
};

export function DurationRow({ title, price, isSelected, hasOrWantsMembership, onPress }: DurationRowProps) {
  const { standard, membership = standard } = price ?? {};
  const isLower = hasOrWantsMembership && membership !== standard;
  return (
    <Radio selected={isSelected} onPress={onPress} style={styles.row}>
      <Text.MDBold>{title}</Text.MDBold>
      {price ? (
        <Text
          {...(isLower && getPriceLabelProps(formatPrice(membership), formatPrice(standard)))}
          color={colors.ink50}
        >
          <Text color={colors.ink50} strikedOut={isLower}>
            {formatPrice(standard)}
          </Text>
          {isLower ? <Text.MDBold color={colors.pink120}> {formatPrice(membership)}</Text.MDBold> : null}
        </Text>
      ) : null}
    </Radio>
  );
}
