import type { Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { getAlertLines } from '@/ui/alerts/getAlertLines';

const t = translate('components.promo_code');

type CheckedPromotion = {
  promotion?: Pick<Promotion, 'success' | 'code' | 'message'> | null;
  /** Why the code could not be checked. */
  error?: unknown;
};

/** An accepted code keeps its success message, even if a later check fails. */
export const getPromotionAlertContent = ({ promotion, error }: CheckedPromotion) =>
  promotion?.success
    ? { type: 'success' as const, content: t('.success', { code: promotion.code }) }
    : {
        type: 'error' as const,
        content: [...getAlertLines(error), promotion?.message ?? ''].filter(Boolean),
      };
