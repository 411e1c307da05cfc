import { shouldFormatPromotionPerHour } from '@tolvik/common/pricing/basketLines';
import type { Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { ReductionLine } from './ReductionLine';

const t = translate('basket');

type PromotionLineProps = {
  /** What the code takes off the price. */
  promoValue?: number;
  promotion?: Promotion | null;
  /** Minutes, where the price depends on them. */
  duration?: number | null;
};

/** A code that lowers each hour is told by the hour until their number is known. */
export function PromotionLine({ promoValue = 0, promotion, duration }: PromotionLineProps) {
  if (promoValue === 0) return null;
  const isPerHour = shouldFormatPromotionPerHour({ promotion, duration });
  return (
    <ReductionLine
      title={t('.promo_code')}
      value={isPerHour && promotion ? promotion.amount : promoValue}
      shouldFormatPricePerHour={isPerHour}
    />
  );
}
