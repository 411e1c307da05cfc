import { getCurrentCurrency } from '../country';
import { translate } from '../texts/translate';
import { formatNumber, type NumberOptions } from './formatNumber';
import { formatDuration } from './quantities';

type Cents = number | null | undefined;

const t = translate('prices');

const isAmount = (cents: unknown): cents is number => Number.isFinite(cents);

/** Intl on iPhones rounds half to even: without this, £12.50 would be £12 there and £13 on other devices. */
const roundToPrecision = (cents: number, precision = 2) => {
  const step = 10 ** (2 - precision);
  return Math.sign(cents) * Math.round(Math.abs(cents) / step) * step;
};

/** Formats cents in the country's currency and the app's language. Without an amount, returns an empty string. */
export const formatPrice = (cents: Cents, options?: NumberOptions) =>
  isAmount(cents)
    ? formatNumber(roundToPrecision(cents, options?.precision) / 100, getCurrentCurrency(), options)
    : '';

const formatPricePer =
  (unit: 'hour' | 'session' | 'week' | 'month') => (cents: Cents, options?: NumberOptions) =>
    isAmount(cents) ? t(`.per_${unit}`, { price: formatPrice(cents, options) }) : '';

export const formatPricePerHour = formatPricePer('hour');
export const formatPricePerSession = formatPricePer('session');
export const formatPricePerWeek = formatPricePer('week');
export const formatPricePerMonth = formatPricePer('month');

export const formatPriceWithDuration = (cents: Cents, minutes?: number | null) =>
  minutes
    ? t('.price_duration', { price: formatPrice(cents), duration: formatDuration(minutes) })
    : formatPrice(cents);

type TaxedPrices = { totalPrice?: Cents; totalPriceAfterTax?: Cents };

/** Without a tax credit both prices are equal, and only one is shown. */
export const formatPriceBeforeAndAfterTax = ({ totalPrice, totalPriceAfterTax }: TaxedPrices) => {
  if (!isAmount(totalPrice) || !isAmount(totalPriceAfterTax)) return '';
  if (totalPrice === totalPriceAfterTax) return formatPrice(totalPrice);
  return t('.before_and_after_tax', {
    totalPrice: formatPrice(totalPrice),
    totalPriceAfterTax: formatPrice(totalPriceAfterTax),
  });
};
