import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { formatDuration } from '@tolvik/common/format/quantities';
import type { ChildcarePrices, Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/ui/cards/Separator';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { PromotionLine } from '../../lines/PromotionLine';
import { ReductionLine } from '../../lines/ReductionLine';
import { EndLine } from '../EndLine';

const t = translate('basket');

type HourlyCalculationPricesProps = {
  prices: ChildcarePrices;
  /** Minutes, once chosen. */
  duration?: number | null;
  promotion?: Promotion | null;
};

const styles = StyleSheet.create({ prices: { rowGap: 10 } });

/** From the price of an hour to that of the appointment. */
export function HourlyCalculationPrices({ prices, duration, promotion }: HourlyCalculationPricesProps) {
  const { hourlyPrice, totalHourlyPrice, totalHourlyPriceAfterTax, promoValue = 0, giftValue = 0 } = prices;
  return (
    <View style={styles.prices}>
      <Separator />
      {totalHourlyPrice > hourlyPrice ? (
        <EndLine>
          <Text.MDBold>{t('.total')}</Text.MDBold>
          <Text.MDBold>{formatPricePerHour(totalHourlyPrice)}</Text.MDBold>
        </EndLine>
      ) : null}
      <PromotionLine promoValue={promoValue} promotion={promotion} duration={duration} />
      {giftValue !== 0 ? <ReductionLine title={t('.gift_card')} value={giftValue} /> : null}
      <Separator />
      <EndLine>
        <Text>{t('.after_tax_credit')}</Text>
        <Text>{formatPricePerHour(totalHourlyPriceAfterTax)}</Text>
      </EndLine>
      {duration ? (
        <>
          <Separator />
          <EndLine>
            <Title>{formatPrice(prices.totalPrice)}</Title>
            <Text.MDBold>{t('.total_duration', { duration: formatDuration(duration) })}</Text.MDBold>
          </EndLine>
        </>
      ) : null}
    </View>
  );
}
