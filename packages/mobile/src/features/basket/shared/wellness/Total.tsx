import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { PriceLine } from '../lines/containers';
import { ServiceFeeIncludedText } from '../lines/ServiceFeeIncludedText';

const t = translate('basket');

type TotalProps = {
  totalPrice: number;
  /** The price of the booking before its prestations are changed. */
  previousTotalPrice?: number;
};

const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
});

export const Total = ({ totalPrice, previousTotalPrice = totalPrice }: TotalProps) => (
  <>
    <PriceLine>
      <Text.MDBold>{t('.total')}</Text.MDBold>
      <View style={styles.amounts}>
        {previousTotalPrice === totalPrice ? null : (
          <Text color={colors.ink50} strikedOut>
            {formatPrice(previousTotalPrice)}
          </Text>
        )}
        <Text.MDBold>{formatPrice(totalPrice)}</Text.MDBold>
      </View>
    </PriceLine>
    <ServiceFeeIncludedText />
  </>
);
