import { isCountryGB } from '../country';
import { formatPrice, formatPricePerHour } from '../format/prices';
import { translate } from '../texts/translate';
import type { BasketPrices, CleaningAmounts, CleaningPrices, Promotion } from './types';

const t = translate('prices');

type PriceTerms = {
  /** Minutes, once chosen. */
  duration?: number | null;
  promotion?: Pick<Promotion, 'calculation_type'> | null;
};

type PricedBasket = PriceTerms & {
  prices: BasketPrices;
  /** The customer is a member, or asks to be one. */
  hasMembership: boolean;
};

export type TaxLine = { text: string; price?: string };

/** A reduction of each hour can't be told in full until the hours are known. */
export const shouldFormatPromotionPerHour = ({ promotion, duration }: PriceTerms) =>
  promotion?.calculation_type === 'per_hour' && !duration;

/** Members have prices of their own. */
export const getCleaningAmounts = (prices: CleaningPrices, hasMembership: boolean): CleaningAmounts =>
  hasMembership ? prices.membership : prices;

/**
 * What the line of a cleaning can tell. A code or a gift card is taken off the whole appointment: until its
 * duration is chosen, only a reduction of each hour leaves a price to show.
 */
const getCleaningBasis = ({ giftValue, promoValue }: CleaningAmounts, terms: PriceTerms) => {
  if (!giftValue && !promoValue) return 'hour';
  if (terms.duration) return 'appointment';
  return !giftValue && shouldFormatPromotionPerHour(terms) ? 'reducedHour' : 'unknown';
};

/** What the customer pays in the end, after the tax credit. */
export const determineTotalLine = ({ prices, hasMembership, ...terms }: PricedBasket) => {
  if (prices.kind === 'wellness') {
    return formatPrice(hasMembership ? prices.membership.totalPrice : prices.totalPrice);
  }
  if (prices.kind === 'childcare') return formatPricePerHour(prices.totalHourlyPriceAfterTax);

  const amounts = getCleaningAmounts(prices, hasMembership);
  switch (getCleaningBasis(amounts, terms)) {
    case 'appointment':
      return formatPrice(amounts.totalPriceAfterTax);
    case 'unknown':
      return formatPrice(0);
    default:
      return formatPricePerHour(amounts.totalHourlyPriceAfterTax);
  }
};

/** What the total was before the tax credit, where there is one. */
export const determineTaxLine = ({ prices, hasMembership, ...terms }: PricedBasket): TaxLine | undefined => {
  if (prices.kind === 'wellness' || isCountryGB() || !prices.totalHourlyPriceAfterTax) return undefined;
  const beforeTax = (price: string) => ({ text: t('.before_tax'), price });
  if (prices.kind === 'childcare') return beforeTax(formatPricePerHour(prices.totalHourlyPrice));

  const amounts = getCleaningAmounts(prices, hasMembership);
  switch (getCleaningBasis(amounts, terms)) {
    case 'hour':
      return beforeTax(formatPricePerHour(amounts.totalHourlyPrice));
    case 'appointment':
      return beforeTax(formatPrice(amounts.totalPriceToShow));
    case 'reducedHour':
      return beforeTax(formatPricePerHour(amounts.totalPriceToShow));
    case 'unknown':
      return { text: t('.tax_credit_50') };
  }
};
