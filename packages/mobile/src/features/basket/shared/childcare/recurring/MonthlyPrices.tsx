import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { ALLOWANCE_CAF } from '@/core/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';
import { TextButton } from '@/ui/buttons/TextButton';
import { Separator } from '@/ui/cards/Separator';
import { Text } from '@/ui/typography/Text';
import { AmountLine } from '../../lines/AmountLine';
import { RightAlignedLine } from '../RightAlignedLine';

const t = translate('basket');

const styles = StyleSheet.create({
  prices: { rowGap: 10 },
  allowance: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 },
});

const AllowanceLabel = () => (
  <View style={styles.allowance}>
    <Text>{t('.childcare.allowance_amount_link.estimation')}</Text>
    <TextButton type="secondary" onPress={() => openWebPage(ALLOWANCE_CAF)}>
      {t('.childcare.allowance_amount_link.link')}
    </TextButton>
  </View>
);

/** The monthly price, reduced by child benefits and the tax credit. */
export const MonthlyPrices = ({ prices }: { prices: ChildcarePrices }) => (
  <View style={styles.prices}>
    <AmountLine
      kind="total"
      label={t('.childcare.monthly_estimation_total')}
      amount={formatPrice(prices.totalPrice)}
    />
    {prices.allowanceAmount > 0 ? (
      <>
        <AmountLine label={<AllowanceLabel />} amount={`- ${formatPrice(prices.allowanceAmount)}`} />
        <AmountLine
          kind="total"
          label={t('.childcare.total_after_allowance')}
          amount={formatPrice(prices.totalPriceAfterAllowance)}
        />
      </>
    ) : null}
    <AmountLine
      label={t('.childcare.total_price_tax_credit')}
      amount={`- ${formatPrice(prices.totalPriceTaxCredit)}`}
    />
    <Separator />
    <AmountLine
      kind="total"
      label={t('.total')}
      amount={t('.childcare.total_monthly', { total: formatPrice(prices.monthlyEstimation) })}
    />
    <RightAlignedLine>
      <Text>{t('.childcare.equals')}</Text>
      <Text.MDBold>{formatPricePerHour(prices.totalHourlyPriceAfterTax)}</Text.MDBold>
    </RightAlignedLine>
    <Text.SM centered>
      {t('.childcare.pro_earns', { pricePerHour: formatPricePerHour(prices.proPrice) })}
    </Text.SM>
  </View>
);
