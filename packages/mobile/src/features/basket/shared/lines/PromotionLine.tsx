import { shouldFormatPromotionPerHour } from '@tolvik/common/pricing/basketLines';
import type { Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { ReductionLine } from './ReductionLine';

const t = translate('basket');

type PromotionLineProps = {
  /** The discount of the promo code. */
  promoValue?: number;
  promotion?: Promotion | null;
  /** In minutes, for services that are priced by the hour. */
  duration?: number | null;
};

/** A discount per hour is shown per hour until the duration is chosen. */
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
