import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { formatDuration } from '@tolvik/common/format/quantities';
import type { ChildcarePrices, Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { Calculation } from '../../lines/containers';
import { LinesBelowSeparator } from '../../lines/LinesBelowSeparator';
import { PromotionLine } from '../../lines/PromotionLine';
import { ReductionLine } from '../../lines/ReductionLine';
import { RightAlignedLine } from '../RightAlignedLine';

const t = translate('basket');

type HourlyCalculationPricesProps = {
  prices: ChildcarePrices;
  /** In minutes, once chosen. */
  duration?: number | null;
  promotion?: Promotion | null;
};

/** Shows how the hourly price leads to the price of the appointment. */
export function HourlyCalculationPrices({ prices, duration, promotion }: HourlyCalculationPricesProps) {
  const { hourlyPrice, totalHourlyPrice, totalHourlyPriceAfterTax, promoValue = 0, giftValue = 0 } = prices;
  const isSurcharged = totalHourlyPrice > hourlyPrice;
  return (
    <Calculation>
      {isSurcharged || promoValue !== 0 || giftValue !== 0 ? (
        <LinesBelowSeparator>
          {isSurcharged ? (
            <RightAlignedLine>
              <Text.MDBold>{t('.total')}</Text.MDBold>
              <Text.MDBold>{formatPricePerHour(totalHourlyPrice)}</Text.MDBold>
            </RightAlignedLine>
          ) : null}
          <PromotionLine promoValue={promoValue} promotion={promotion} duration={duration} />
          {giftValue !== 0 ? <ReductionLine title={t('.gift_card')} value={giftValue} /> : null}
        </LinesBelowSeparator>
      ) : null}
      <LinesBelowSeparator>
        <RightAlignedLine>
          <Text>{t('.after_tax_credit').trim()}</Text>
          <Text>{formatPricePerHour(totalHourlyPriceAfterTax)}</Text>
        </RightAlignedLine>
      </LinesBelowSeparator>
      {duration ? (
        <LinesBelowSeparator>
          <RightAlignedLine>
            <Title>{formatPrice(prices.totalPrice)}</Title>
            <Text.MDBold>{t('.total_duration', { duration: formatDuration(duration) })}</Text.MDBold>
          </RightAlignedLine>
        </LinesBelowSeparator>
      ) : null}
    </Calculation>
  );
}
