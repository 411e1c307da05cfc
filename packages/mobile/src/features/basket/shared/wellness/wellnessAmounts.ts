import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('basket');

/**
 * The amounts that the customer pays. `hasAmount` stays true when a promo code or a gift
 * card covers the whole price.
 */
export const getWellnessAmounts = (prices: WellnessPrices, hasMembership: boolean) => {
  const { totalPrice, giftValue = 0, promoValue = 0 } = hasMembership ? prices.membership : prices;
  const hasAmount = totalPrice !== 0 || giftValue !== 0 || promoValue !== 0;
  return { totalPrice, giftValue, promoValue, hasAmount };
};

/** The discounts that the total price includes. */
export const getReductions = (prices: WellnessPrices, hasMembership: boolean) => {
  const { giftValue, promoValue } = getWellnessAmounts(prices, hasMembership);
  const { comboPriceReduction, membership } = prices;
  return [
    { title: t('.reductions'), value: comboPriceReduction, isShown: comboPriceReduction > 0 },
    {
      title: t('.membership.reduction_wellness'),
      label: t('.membership.label_full'),
      value: membership.reduction,
      isShown: hasMembership && membership.reduction !== 0,
    },
    { title: t('.promo_code'), value: promoValue, isShown: promoValue !== 0 },
    { title: t('.gift_card'), value: giftValue, isShown: giftValue !== 0 },
  ].filter(({ isShown }) => isShown);
};
