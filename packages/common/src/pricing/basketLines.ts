import { isCountryGB } from '../country';
import { formatPrice, formatPricePerHour } from '../format/prices';
import { translate } from '../texts/translate';
import { getTotalPriceToPay, type PricesToPay } from './getTotalPriceToPay';
import type { CleaningAmounts, CleaningPrices, Promotion } from './types';

const t = translate('prices');

type PriceTerms = {
  /** In minutes, once the customer has chosen it. */
  duration?: number | null;
  promotion?: Pick<Promotion, 'calculation_type'> | null;
};

type PricedBasket = PriceTerms & PricesToPay;

type TaxLine = { text: string; price?: string };

/** The total of an hourly promotion is unknown until the duration is chosen. */
export const shouldFormatPromotionPerHour = ({ promotion, duration }: PriceTerms) =>
  promotion?.calculation_type === 'per_hour' && !duration;

export const getCleaningAmounts = (prices: CleaningPrices, hasMembership: boolean): CleaningAmounts =>
  hasMembership ? prices.membership : prices;

/**
 * Which price of a cleaning can be shown. Promotions and gift cards reduce the price of the whole appointment, which
 * is unknown until the duration is chosen. Before that, a reduced price is known only for an hourly promotion.
 */
const getCleaningBasis = ({ giftValue, promoValue }: CleaningAmounts, terms: PriceTerms) => {
  if (!giftValue && !promoValue) return 'hour';
  if (terms.duration) return 'appointment';
  return !giftValue && shouldFormatPromotionPerHour(terms) ? 'reducedHour' : 'unknown';
};

/** What the customer pays in the end, after the tax credit. */
export const determineTotalLine = ({ prices, hasMembership, ...terms }: PricedBasket) => {
  if (prices.kind === 'wellness') return formatPrice(getTotalPriceToPay({ prices, hasMembership }));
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

/** The price before the tax credit, if there is one. */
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
