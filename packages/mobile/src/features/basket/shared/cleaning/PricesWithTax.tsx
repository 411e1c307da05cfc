import { formatCleaningPrice } from '@tolvik/common/bookings/cleaningTexts';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import type { CleaningAmounts, Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { TextButton } from '@/ui/buttons/TextButton';
import { useModalObject } from '@/ui/modals/useModalObject';
import { AmountLine } from '../lines/AmountLine';
import { Calculation } from '../lines/containers';
import { LinesBelowSeparator } from '../lines/LinesBelowSeparator';
import { PromotionLine } from '../lines/PromotionLine';
import { ReductionLine } from '../lines/ReductionLine';
import { ServiceFeeIncludedText } from '../lines/ServiceFeeIncludedText';
import { TaxModal } from './TaxModal';

const t = translate('basket');

type PricesWithTaxProps = {
  amounts: CleaningAmounts;
  /** In minutes. Until it is chosen, all amounts are per hour. */
  duration?: number | null;
  /** The amounts are for one session of a regular cleaning. */
  isRecurrent: boolean;
  promotion?: Promotion | null;
  /** The member discount, if it is shown on a line of its own. */
  membershipReduction?: number;
};

export function PricesWithTax({
  amounts,
  duration,
  isRecurrent,
  promotion,
  membershipReduction = 0,
}: PricesWithTaxProps) {
  const taxModal = useModalObject();
  const { promoValue = 0, giftValue = 0, taxAmount = 0, totalPriceToShow, totalPriceAfterTax } = amounts;
  const hasReductions = membershipReduction > 0 || promoValue !== 0 || giftValue !== 0;
  const hasTaxCredit = taxAmount > 0 && totalPriceToShow > 0;
  const formatTotal = (price: number) => formatCleaningPrice({ duration, isRecurrent, price });
  return (
    <>
      <TaxModal isOpen={taxModal.isOpen} onClose={taxModal.close} />
      <Calculation>
        {hasReductions ? (
          <LinesBelowSeparator>
            {membershipReduction > 0 ? (
              <ReductionLine
                title={t('.membership.reductions')}
                label={t('.membership.label_full')}
                value={membershipReduction}
                shouldFormatPricePerHour={!duration}
              />
            ) : null}
            <PromotionLine promoValue={promoValue} promotion={promotion} duration={duration} />
            {giftValue !== 0 ? <ReductionLine title={t('.gift_card')} value={giftValue} /> : null}
          </LinesBelowSeparator>
        ) : null}
        <LinesBelowSeparator>
          <AmountLine kind="sum" label={t('.total')} amount={formatTotal(totalPriceToShow)} />
        </LinesBelowSeparator>
        {hasTaxCredit ? (
          <>
            <LinesBelowSeparator>
              <AmountLine
                label={
                  <TextButton onPress={() => taxModal.open()}>{t('.cleaning.services.tax.label')}</TextButton>
                }
                amount={`- ${duration ? formatPrice(taxAmount) : formatPricePerHour(taxAmount)}`}
              />
            </LinesBelowSeparator>
            <LinesBelowSeparator>
              <AmountLine
                kind="total"
                label={t('.after_tax_credit')}
                amount={formatTotal(totalPriceAfterTax)}
              />
            </LinesBelowSeparator>
          </>
        ) : null}
      </Calculation>
      <ServiceFeeIncludedText />
    </>
  );
}
